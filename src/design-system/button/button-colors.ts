import type { AppTheme, ColorToken } from '@/design-system/tokens';

import { ButtonVariants, type ButtonVariant } from './constants';

export type ButtonColorScheme = { backgroundColor: string; borderColor?: string; borderWidth?: number };

const ICON_COLORS: Record<ButtonVariant, ColorToken> = {
  filled: 'buttonPrimaryTextDefault',
  outlined: 'buttonSecondaryTextDefault',
  unfilled: 'buttonTertiaryTextDefault',
  neutral: 'buttonSecondaryTextDefault',
};

export function getIconColor({ colors }: AppTheme, variant: ButtonVariant) {
  return colors[ICON_COLORS[variant]];
}

export function getButtonLabelColor(theme: AppTheme, variant: ButtonVariant, disabled: boolean) {
  if (variant === ButtonVariants.NEUTRAL) return theme.colors.graphicIconsDefault;
  return disabled ? theme.colors.buttonTextDisabled : getIconColor(theme, variant);
}

export function getButtonColorScheme(
  { colors, borderWidths }: AppTheme,
  variant: ButtonVariant,
  disabled: boolean,
): ButtonColorScheme {
  switch (variant) {
    case ButtonVariants.FILLED:
      return {
        backgroundColor: disabled ? colors.buttonBackgroundDisabled : colors.buttonPrimaryBackgroundDefault,
      };
    case ButtonVariants.OUTLINED:
      return {
        backgroundColor: 'transparent',
        borderColor: disabled ? colors.buttonBorderDisabled : colors.buttonSecondaryBorderDefault,
        borderWidth: borderWidths[100],
      };
    case ButtonVariants.NEUTRAL:
      return {
        backgroundColor: colors.graphicBackgroundAccent,
        borderColor: colors.graphicBackgroundAccent,
        borderWidth: borderWidths[100],
      };
    case ButtonVariants.UNFILLED:
      return { backgroundColor: 'transparent' };
  }
}
