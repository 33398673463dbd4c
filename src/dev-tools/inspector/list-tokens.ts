import type { AppTheme } from '@/design-system/tokens';

export type BrowserRow =
  | { kind: 'section' | 'info'; name: string }
  | { kind: 'typography' | 'spacing' | 'radius'; name: string; value: number }
  | { kind: 'color'; name: string; value: string };

const pickNumbers = (table: object) =>
  Object.entries(table).filter((entry): entry is [string, number] => typeof entry[1] === 'number');

const pickTexts = (table: object) =>
  Object.entries(table).filter((entry): entry is [string, string] => typeof entry[1] === 'string');

/** The theme's tokens under their four headings, which stay when the filter leaves nothing below them. */
export function listTokens({ colors, radii, space, typography }: AppTheme, filter: string): BrowserRow[] {
  const query = filter.toLowerCase();
  const toRows = <Kind extends string, Value>(kind: Kind, tokens: [name: string, Value][]) =>
    tokens
      .filter(([name]) => name.toLowerCase().includes(query))
      .map(([name, value]) => ({ kind, name, value }));

  const fontSizes = Object.entries(typography.fontGroups).map(([name, { fontSize }]): [string, number] => [
    name,
    fontSize,
  ]);

  return [
    { kind: 'section', name: 'Typography' },
    ...toRows('typography', fontSizes),
    { kind: 'section', name: 'Spacing' },
    ...toRows('spacing', pickNumbers(space)),
    { kind: 'section', name: 'Radii' },
    ...toRows('radius', pickNumbers(radii)),
    { kind: 'section', name: 'Colors' },
    { kind: 'info', name: 'Contrast ratio vs white' },
    ...toRows('color', pickTexts(colors)),
  ];
}
