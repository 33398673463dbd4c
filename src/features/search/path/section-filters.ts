import { SEARCH_TYPE } from '@/config';
import { forSaleFiltersData, toRentFiltersData, type SearchFilters } from '@/state/search-filters';

const namesMissingIn = (other: object, filters: object) =>
  Object.keys(filters).filter((name) => !(name in other));

const FOR_SALE_ONLY = namesMissingIn(toRentFiltersData, forSaleFiltersData);
// A saved search brings the last one along.
const TO_RENT_ONLY = [...namesMissingIn(forSaleFiltersData, toRentFiltersData), 'includeSharedAccommodation'];

/** Drops the filters that only the other section has. */
export function selectFiltersBySection<Filters extends SearchFilters>(filters: Filters, section: string) {
  const dropped = section === SEARCH_TYPE.TO_RENT ? FOR_SALE_ONLY : TO_RENT_ONLY;
  const kept = Object.entries(filters).filter(([name]) => !dropped.includes(name));
  return Object.fromEntries(kept) as Omit<Filters, keyof SearchFilters> & SearchFilters;
}
