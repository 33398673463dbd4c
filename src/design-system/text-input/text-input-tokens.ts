import type { TokenEntry } from '@/design-system/inspection';
import { fonts, type AppTheme } from '@/design-system/tokens';

export type BorderToken = 'inputBorderDefault' | 'inputBorderActive' | 'inputBorderError';

export function getTextInputTokens(theme: AppTheme, border: BorderToken): TokenEntry[] {
  const colors = [border, 'inputBackgroundDefault', 'inputTextDefault', 'inputTextPlaceholder'] as const;
  return [
    ...colors.map((name): TokenEntry => ({ category: 'colors', name, value: theme.colors[name] })),
    { category: 'borderWidths', name: '100', value: theme.borderWidths[100] },
    { category: 'radii', name: '300', value: theme.radii[300] },
    { category: 'space', name: 'paddingHorizontal', value: theme.space.S200 },
    { category: 'space', name: 'marginVertical', value: theme.space.S100 },
    { category: 'fontGroups', name: 'ladle', value: 'fontGroups.ladle' },
    { category: 'fonts', name: 'body', value: fonts.body },
  ];
}
