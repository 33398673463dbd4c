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

/**
 * Drops the filters that only the other section has. A search keeps these, in case it is turned back, so whatever tells
 * of it, searches with it or saves it starts here.
 */
export function selectFiltersBySection<Filters extends SearchFilters & { section: SearchType }>(
  filters: Filters,
): Filters {
  const dropped =
    filters.section === SEARCH_TYPE.TO_RENT ? FOR_SALE_ONLY_FILTER_KEYS : TO_RENT_ONLY_FILTER_KEYS;
  const kept = Object.entries(filters).filter(([name]) => !dropped.includes(name));
  const selected = Object.fromEntries(kept) as Filters;
  // It belongs to the choice of new homes alone, and is left over once that has changed.
  return selected.newHomes === 'only' ? selected : { ...selected, isDevelopment: undefined };
}
