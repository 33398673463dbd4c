export { shake } from './shake';
export {
  TEXT_INPUT_HEIGHT,
  TextInput,
  TextInputTestIds,
  type TextInputProps,
  type TextInputRef,
} from './text-input';
