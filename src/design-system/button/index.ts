export { Button, type ButtonProps } from './button';
export { ButtonVariants, DEFAULT_BUTTON_SIZE, type ButtonSize, type ButtonVariant } from './constants';
