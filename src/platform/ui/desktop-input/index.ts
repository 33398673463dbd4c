export { onDesktopInput } from './on-desktop-input';
