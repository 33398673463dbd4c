import { filtersOptions } from './filters-options';
import { toForSaleFilters, toToRentFilters } from './flat-filters';
import type { SearchFilters } from './types';

export const forSaleFiltersData = toForSaleFilters(filtersOptions);
export const toRentFiltersData = toToRentFilters(filtersOptions);

/** The values that clear each applied-filter chip. */
export const allFiltersData = {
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
} satisfies Record<string, SearchFilters>;

export type ClearableFilterName = keyof typeof allFiltersData;
