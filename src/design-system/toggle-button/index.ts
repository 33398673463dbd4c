export { ToggleButton } from './toggle-button';
export { ToggleButtonGroup } from './toggle-button-group';
