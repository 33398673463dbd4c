export { onDesktopInput } from './on-desktop-input';
export { useAfterMouseRelease } from './use-after-mouse-release';
