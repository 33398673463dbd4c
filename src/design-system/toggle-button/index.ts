export { ToggleButton, type ToggleButtonProps } from './toggle-button';
export { ToggleButtonGroup } from './toggle-button-group';
