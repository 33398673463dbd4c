export { FLOATING_BUTTONS_HEIGHT, FloatingButton, FloatingButtons } from './floating-buttons';
