export { KeyboardAwareScrollView, KeyboardProvider } from './keyboard';
