export { DesignModeProvider } from './design-mode-provider';
export { useDesignMode } from './use-design-mode';
