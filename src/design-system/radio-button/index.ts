export { RadioButton, RadioMark } from './radio-button';
export { RadioButtonGroup } from './radio-button-group';
export { RadioList } from './radio-list';
