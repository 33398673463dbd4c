import { getTheme } from '@/design-system/theme';

import type { TokenEntry } from './design-mode';

const findName = (colors: object, value: string) =>
  Object.entries(colors).find(([, color]) => color === value)?.[0];

/** The name of a colour in the active theme: its first role, else its palette name, else the colour itself. */
export function resolveColorToken(value: string) {
  const { colors } = getTheme();
  const paletteName = findName(colors.palette, value);
  return findName(colors, value) ?? (paletteName ? `palette.${paletteName}` : value);
}

export function colorToken(value: string): TokenEntry {
  return { category: 'colors', name: resolveColorToken(value), value };
}
