export { FormTextInput, type FormTextInputProps } from './form-text-input';
