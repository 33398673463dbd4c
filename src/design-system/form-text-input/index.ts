export { FormTextInput, type FormTextInputProps } from './form-text-input';
export { useSubmit } from './use-submit';
