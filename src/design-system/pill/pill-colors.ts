import type { ThemeColors } from '@/design-system/tokens';

export type PillVariant = 'filled' | 'outlined' | 'featured' | 'premium' | 'expired' | 'status' | 'new';

export function getPillColors(
  colors: ThemeColors,
  variant: PillVariant,
): { background: string; label: string } {
  switch (variant) {
    case 'filled':
      return { background: colors.graphicBackgroundDefault, label: colors.tagTextDefault };
    case 'outlined':
      return { background: 'transparent', label: colors.tagTextDefault };
    case 'featured':
      return { background: colors.palette.blue, label: colors.textContrast };
    case 'premium':
      return { background: colors.buttonPrimaryBackgroundDefault, label: colors.textContrast };
    case 'expired':
      return { background: colors.palette.red, label: colors.textContrast };
    case 'status':
      return { background: colors.palette.orangeT2, label: colors.palette.purpleDark };
    case 'new':
      return { background: colors.graphicBuyingLight, label: colors.palette.purpleDark };
  }
}
