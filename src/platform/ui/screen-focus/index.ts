export { ScreenFocus } from './screen-focus';
