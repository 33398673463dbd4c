export { FormErrorLine } from './form-error-line';
export { FormTextInput, type FormTextInputProps } from './form-text-input';
export { useSubmit } from './use-submit';
