/*
 * Works out the default flat filters of each section from the untouched store entries, and holds
 * the field values that undo each applied-filter chip. One chip may cover two fields, so its name
 * need not be a filter's name.
 */
import { filtersOptions } from './filters-options';
import { toForSaleFilters, toToRentFilters } from './flat-filters';
import type { SearchFilters, WebSiteFilter } from './types';

/**
 * Computed once on import. `select-filters-by-section.ts` compares the field names of these two
 * objects to learn which filters only one section has, so a field added to just one table in
 * `flat-filters.ts` becomes bound to that section there too.
 */
export const forSaleFiltersData = toForSaleFilters(filtersOptions);
export const toRentFiltersData = toToRentFilters(filtersOptions);

/** Two of them share a chip, and how often rent is paid and what only the web site offers have none. */
type FilterWithoutOwnChip =
  | 'duration'
  | 'transportType'
  | `${'beds' | 'baths' | 'price'}${'Min' | 'Max'}`
  | 'priceFrequency'
  | WebSiteFilter;

/**
 * As the key of a `Record`, this makes the compiler ask for a clearing value whenever a filter
 * joins `SearchFilters`, unless it is excluded above.
 */
export type ClearableFilterName =
  | Exclude<keyof SearchFilters, FilterWithoutOwnChip>
  | 'travelTime'
  | 'bedrooms'
  | 'bathrooms'
  | 'priceForSale'
  | 'priceToRent';

/** The values that clear each applied-filter chip. */
export const allFiltersData: Record<ClearableFilterName, SearchFilters> = {
  radius: { radius: '0' },
  travelTime: { duration: '', transportType: '' },
  bedrooms: { bedsMin: '', bedsMax: '' },
  bathrooms: { bathsMin: '', bathsMax: '' },
  priceForSale: { priceMin: '', priceMax: '' },
  priceToRent: { priceMin: '', priceMax: '' },
  added: { added: '' },
  availableFrom: { availableFrom: '' },
  furnishedState: { furnishedState: 'Any' },
  smartTags: { smartTags: [] },
  feature: { feature: [] },
  tenure: { tenure: [] },
  propertySubType: { propertySubType: [] },
  newHomes: { newHomes: 'include' },
  isSharedOwnership: { isSharedOwnership: '' },
  isAuction: { isAuction: '' },
  isRetirementHome: { isRetirementHome: '' },
  isStudentAccommodation: { isStudentAccommodation: '' },
  isSharedAccommodation: { isSharedAccommodation: '' },
  reducedPriceOnly: { reducedPriceOnly: false },
  includeSold: { includeSold: false },
  includeRented: { includeRented: false },
  chainFree: { chainFree: false },
  petsAllowed: { petsAllowed: false },
  billsIncluded: { billsIncluded: false },
  keywords: { keywords: '' },
  incentive: { incentive: [] },
  sizeSqft: { sizeSqft: '' },
};
