import { SEARCH_TYPE } from '@/config';
import type { SearchFilters } from '@/state/search-filters';

const FOR_SALE_ONLY_FILTER_KEYS: readonly string[] = [
  'chainFree',
  'includeSold',
  'isAuction',
  'isSharedOwnership',
  'newHomes',
  'reducedPriceOnly',
  'tenure',
  'incentive',
];

const TO_RENT_ONLY_FILTER_KEYS: readonly string[] = [
  'availableFrom',
  'furnishedState',
  'petsAllowed',
  'includeRented',
  'isStudentAccommodation',
  'isSharedAccommodation',
  'billsIncluded',
  'priceFrequency',
  'includeSharedAccommodation',
];

/** Drops the filters that only the other section has. */
export function selectFiltersBySection<Filters extends SearchFilters>(filters: Filters, section: string) {
  const dropped = section === SEARCH_TYPE.TO_RENT ? FOR_SALE_ONLY_FILTER_KEYS : TO_RENT_ONLY_FILTER_KEYS;
  const kept = Object.entries(filters).filter(([name]) => !dropped.includes(name));
  return Object.fromEntries(kept) as Omit<Filters, keyof SearchFilters> & SearchFilters;
}
