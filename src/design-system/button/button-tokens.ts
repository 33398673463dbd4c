import { colorToken, type TokenEntry } from '@/design-system/inspection';
import { fonts, radii, type FontFamily } from '@/design-system/tokens';

import type { ButtonColorScheme } from './button-colors';
import type { ButtonSpacing } from './button-spacing';

/** What a button shows in the design inspector. */
export function getButtonTokens(
  labelColor: string,
  { backgroundColor, borderColor, borderWidth }: ButtonColorScheme,
  { padding, iconSize, fontSize, lineHeight }: ButtonSpacing,
  fontFamily: FontFamily,
): TokenEntry[] {
  const entry = (category: TokenEntry['category'], name: string, value: TokenEntry['value'] | undefined) =>
    value === undefined ? [] : [{ category, name, value }];

  return [
    ...[labelColor, backgroundColor, borderColor].filter((color) => color !== undefined).map(colorToken),
    ...entry('borderWidths', '100', borderWidth),
    ...entry('radii', '300', radii[300]),
    ...entry('space', 'paddingVertical', padding.vertical),
    ...entry('space', 'paddingHorizontal', padding.horizontal),
    ...entry('sizes', 'iconSize', iconSize),
    ...entry('fonts', fontFamily, fonts[fontFamily]),
    ...entry('fontGroups', 'fontSize', fontSize),
    ...entry('fontGroups', 'lineHeight', lineHeight),
  ];
}
