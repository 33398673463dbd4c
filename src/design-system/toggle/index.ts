export { testIds, Toggle, type ToggleProps } from './toggle';
