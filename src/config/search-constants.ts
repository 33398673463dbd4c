import type { ValueOf } from './enumerations';

export const SEARCH_TYPE = { TO_RENT: 'to-rent', FOR_SALE: 'for-sale' } as const;
export type SearchType = ValueOf<typeof SEARCH_TYPE>;

export const LISTING_SECTION = { ...SEARCH_TYPE, NEW_HOMES: 'new-homes' } as const;

/** Filters that a search path leaves out while they are off. */
export const OMITTED_FALSE_VALUE_FIELDS: readonly string[] = [
  'reducedPriceOnly',
  'billsIncluded',
  'petsAllowed',
];

export const SEARCH_RESULTS_REGULAR_LISTINGS_PER_PAGE = 25;

/** The regular listings and one featured listing. */
export const SEARCH_RESULTS_LISTINGS_PER_PAGE = 26;
