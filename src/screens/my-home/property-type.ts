import type { MyHomeProperty } from '@/features/property/vocabulary';

export type HomeKind = { propertyType?: string; bedrooms?: number };

/** The owner's own value counts before the recorded one. */
export function getHomeKind({ attributes }: Pick<MyHomeProperty, 'attributes'>): HomeKind {
  return {
    propertyType: attributes?.userSubmitted?.propertyType || attributes?.propertyType || undefined,
    bedrooms: attributes?.userSubmitted?.bedrooms ?? attributes?.bedrooms ?? undefined,
  };
}

const TYPE_CODES = [
  [/^detached/i, 'D'],
  [/^semidetached/i, 'S'],
  [/^(end|mid)?terrace/i, 'T'],
  [/flat/i, 'F'],
] as const;

/** The letter by which the sold-price search knows a type. Homes and listings spell their types differently. */
export function getPropertyTypeCode(propertyType: string) {
  const letters = propertyType.replace(/[\s_-]/g, '');
  return TYPE_CODES.find(([pattern]) => pattern.test(letters))?.[1];
}

const CATEGORIES = [
  [/^detached/i, 'detached homes'],
  [/^semi[-_ ]detached/i, 'semi-detached homes'],
  [/terrace/i, 'terraced homes'],
  [/flat/i, 'flats'],
] as const;

/** The kind in the plural, for sentences. */
export function getPropertyCategory(propertyType: string) {
  return CATEGORIES.find(([pattern]) => pattern.test(propertyType))?.[1] ?? 'homes';
}
