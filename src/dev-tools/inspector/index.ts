export { DesignModeOverlays } from './design-mode-overlays';
