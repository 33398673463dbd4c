export const ButtonVariants = {
  FILLED: 'filled',
  OUTLINED: 'outlined',
  UNFILLED: 'unfilled',
  NEUTRAL: 'neutral',
} as const;

export const ButtonSizes = { SMALL: 'small', MEDIUM: 'medium', REGULAR: 'regular' } as const;

export const ButtonTestIds = {
  label: 'label',
  icon: 'icon',
  startIcon: 'start-icon',
  endIcon: 'end-icon',
  loadingSpinner: 'loading-spinner',
} as const;

/** The frame of a regular button, and the height of every button's touch area. */
export const DEFAULT_BUTTON_SIZE = 48;

export type ButtonVariant = (typeof ButtonVariants)[keyof typeof ButtonVariants];
export type ButtonSize = (typeof ButtonSizes)[keyof typeof ButtonSizes];
