import { SEARCH_TYPE, type SearchType } from '@/config';

import { forSaleFiltersData, toRentFiltersData } from './filters-data';
import type { SearchFilters } from './types';

const namesMissingIn = (other: object, filters: object) =>
  Object.keys(filters).filter((name) => !(name in other));

const FOR_SALE_ONLY_FILTER_KEYS = namesMissingIn(toRentFiltersData, forSaleFiltersData);
// A saved search brings the last one along.
const TO_RENT_ONLY_FILTER_KEYS = [
  ...namesMissingIn(forSaleFiltersData, toRentFiltersData),
  'includeSharedAccommodation',
];

/** A saved search tells twice whether it leaves these homes out: by a choice that has a control, and by a flag. */
const CHOICES_BY_FLAG = new Map<string, keyof SearchFilters>([
  ['includeRetirementHomes', 'isRetirementHome'],
  ['includeSharedOwnership', 'isSharedOwnership'],
  ['includeSharedAccommodation', 'isSharedAccommodation'],
]);

/**
 * Drops the filters that only the other section has, and what is left over of a choice that has changed. A search keeps
 * them all, in case it is turned back, so whatever tells of it, searches with it or saves it starts here.
 */
export function selectFiltersBySection<Filters extends SearchFilters & { section: SearchType }>(
  filters: Filters,
): Filters {
  const ofOtherSection =
    filters.section === SEARCH_TYPE.TO_RENT ? FOR_SALE_ONLY_FILTER_KEYS : TO_RENT_ONLY_FILTER_KEYS;

  function counts([name]: [string, unknown]): boolean {
    if (ofOtherSection.includes(name)) return false;
    if (name === 'isDevelopment') return filters.newHomes === 'only';
    const choice = CHOICES_BY_FLAG.get(name);
    return !choice || filters[choice] === undefined;
  }
  return Object.fromEntries(Object.entries(filters).filter(counts)) as Filters;
}
