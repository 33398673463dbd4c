export { Button, type ButtonProps } from './button';
export {
  ButtonSizes,
  ButtonTestIds,
  ButtonVariants,
  DEFAULT_BUTTON_SIZE,
  type ButtonSize,
  type ButtonVariant,
} from './constants';
