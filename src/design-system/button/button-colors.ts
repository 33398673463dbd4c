import type { AppTheme, ColorToken } from '@/design-system/tokens';

import { ButtonVariants, type ButtonVariant } from './constants';

export type ButtonColorScheme = { backgroundColor: string; borderColor?: string; borderWidth?: number };

const ICON_COLORS: Record<ButtonVariant, ColorToken> = {
  filled: 'buttonPrimaryTextDefault',
  outlined: 'buttonSecondaryTextDefault',
  unfilled: 'buttonTertiaryTextDefault',
  neutral: 'buttonSecondaryTextDefault',
};

/**
 * `buttonTextDisabled` cannot be read on the disabled background, and the disabled roles have no dark
 * values: there they would outshine the buttons that work.
 */
function getDisabledColors({ colors, isDark }: AppTheme) {
  const { palette } = colors;
  return isDark
    ? { background: palette.whiteA4, border: palette.whiteA3, content: palette.whiteA1 }
    : {
        background: colors.buttonBackgroundDisabled,
        border: colors.buttonBorderDisabled,
        content: palette.neutral5,
      };
}

export function getIconColor(theme: AppTheme, variant: ButtonVariant, disabled: boolean) {
  // Only the filled button loses its background, and a white icon or spinner would be lost with it.
  const isOnDisabledFill = disabled && variant === ButtonVariants.FILLED;
  return isOnDisabledFill ? getDisabledColors(theme).content : theme.colors[ICON_COLORS[variant]];
}

export function getButtonLabelColor(theme: AppTheme, variant: ButtonVariant, disabled: boolean) {
  if (variant === ButtonVariants.NEUTRAL) return theme.colors.graphicIconsDefault;
  return disabled ? getDisabledColors(theme).content : theme.colors[ICON_COLORS[variant]];
}

export function getButtonColorScheme(
  theme: AppTheme,
  variant: ButtonVariant,
  disabled: boolean,
): ButtonColorScheme {
  const { colors, borderWidths } = theme;

  switch (variant) {
    case ButtonVariants.FILLED:
      return {
        backgroundColor: disabled
          ? getDisabledColors(theme).background
          : colors.buttonPrimaryBackgroundDefault,
      };
    case ButtonVariants.OUTLINED:
      return {
        backgroundColor: 'transparent',
        borderColor: disabled ? getDisabledColors(theme).border : colors.buttonSecondaryBorderDefault,
        borderWidth: borderWidths[100],
      };
    case ButtonVariants.NEUTRAL:
      return {
        backgroundColor: colors.graphicBackgroundAccent,
        // The background lies under it too, and is translucent in the dark theme: there the two would add up.
        borderColor: 'transparent',
        borderWidth: borderWidths[100],
      };
    case ButtonVariants.UNFILLED:
      return { backgroundColor: 'transparent' };
  }
}
