import { SEARCH_TYPE } from '@/config';
import { forSaleFiltersData, toRentFiltersData, type SearchFilters } from '@/state/search-filters';

const namesMissingIn = (other: object, filters: object) =>
  Object.keys(filters).filter((name) => !(name in other));

const FOR_SALE_ONLY_FILTER_KEYS = namesMissingIn(toRentFiltersData, forSaleFiltersData);
// A saved search brings the last one along.
const TO_RENT_ONLY_FILTER_KEYS = [
  ...namesMissingIn(forSaleFiltersData, toRentFiltersData),
  'includeSharedAccommodation',
];

/** Drops the filters that only the other section has. */
export function selectFiltersBySection<Filters extends SearchFilters>(filters: Filters, section: string) {
  const dropped = section === SEARCH_TYPE.TO_RENT ? FOR_SALE_ONLY_FILTER_KEYS : TO_RENT_ONLY_FILTER_KEYS;
  const kept = Object.entries(filters).filter(([name]) => !dropped.includes(name));
  return Object.fromEntries(kept) as Omit<Filters, keyof SearchFilters> & SearchFilters;
}
