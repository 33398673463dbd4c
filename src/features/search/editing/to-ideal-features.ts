import type { IdealFeature } from '@/navigation';

/** A search holds only the texts of its features. How each was chosen is known of those in `chosen` alone. */
export function toIdealFeatures(
  keywords: readonly string[] = [],
  chosen: readonly IdealFeature[] = [],
): IdealFeature[] {
  return keywords.map(
    (keyword) => chosen.find(({ value }) => value === keyword) ?? { value: keyword, type: 'preselected' },
  );
}
