export { shake } from './shake';
export { TEXT_INPUT_HEIGHT, TextInput, type TextInputProps, type TextInputRef } from './text-input';
