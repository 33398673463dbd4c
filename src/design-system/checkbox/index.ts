export { Checkbox, CHECKBOX_TESTID, type CheckboxProps } from './checkbox';
