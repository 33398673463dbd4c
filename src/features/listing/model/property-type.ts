import type { IconName } from '@/design-system/icon';

type PropertyCategory = 'Detached' | 'Semi-detached' | 'Terraced' | 'Flat' | 'Bungalow' | 'Property';

// The first match wins: a "detached bungalow" is detached. Listings say "semi_detached", homes "Semi-detached house".
const CATEGORY_PATTERNS: [RegExp, PropertyCategory][] = [
  [/^detached/i, 'Detached'],
  [/^semi[-_ ]detached/i, 'Semi-detached'],
  [/^((end|mid)[-_ ])?terrace/i, 'Terraced'],
  [/flat/i, 'Flat'],
  [/bungalow/i, 'Bungalow'],
];

const CATEGORY_ICONS: Record<PropertyCategory, IconName> = {
  Detached: 'detached',
  'Semi-detached': 'semi_detached',
  Terraced: 'terraced',
  Flat: 'flats',
  Bungalow: 'bungalow',
  Property: 'detached',
};

export function getPropertyCategory(propertyType: string | null | undefined): PropertyCategory {
  return CATEGORY_PATTERNS.find(([pattern]) => pattern.test(propertyType ?? ''))?.[1] ?? 'Property';
}

export function getPropertyIcon(category: PropertyCategory): IconName {
  return CATEGORY_ICONS[category];
}
