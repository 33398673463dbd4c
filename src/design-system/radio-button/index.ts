export { RadioButton, testIds, type RadioButtonProps } from './radio-button';
export { RadioButtonGroup } from './radio-button-group';
