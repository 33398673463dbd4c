/*
 * Turns the nested store entries into the flat filters that a search is described with. Two
 * constant tables say which entry feeds which field, `readFields` copies the selected values
 * across, and the exported functions do so for one section or for both. The search reducer also
 * walks these tables to decide which entries a reset covers.
 */
import { SEARCH_TYPE } from '@/config';

import type { FilterEntries, FilterKey, FilterValues } from './filters-options';
import type { AllFilters, ForSaleFilters, ToRentFilters } from './types';

// Each table maps the field of a search's flat filters to the store entry that it comes from.

const SHARED_FIELDS = {
  radius: 'radius',
  duration: 'duration',
  transportType: 'transportType',
  bedsMin: 'minBedrooms',
  bedsMax: 'maxBedrooms',
  bathsMin: 'minBathrooms',
  bathsMax: 'maxBathrooms',
  propertySubType: 'propertySubType',
  feature: 'feature',
  smartTags: 'smartTags',
  keywords: 'keywords',
  added: 'propertyAdded',
  isRetirementHome: 'isRetirementHome',
  sizeSqft: 'sizeSqft',
  propertyType: 'propertyType',
} as const;

export const FOR_SALE_FIELDS = {
  ...SHARED_FIELDS,
  priceMin: 'minPrice',
  priceMax: 'maxPrice',
  newHomes: 'newHomes',
  isSharedOwnership: 'isSharedOwnership',
  isAuction: 'isAuction',
  includeSold: 'underOfferOrSold',
  reducedPriceOnly: 'reducedPriceOnly',
  chainFree: 'chainFree',
  tenure: 'tenure',
  incentive: 'incentive',
  buyerIncentive: 'buyerIncentive',
  isDevelopment: 'isDevelopment',
} as const;

/**
 * The price fields have the same names as for sale but read the monthly entries, so each section
 * keeps its own price range in the store. `as const` preserves the literal keys that the result
 * type of `readFields` needs.
 */
export const TO_RENT_FIELDS = {
  ...SHARED_FIELDS,
  priceMin: 'minPriceMonthly',
  priceMax: 'maxPriceMonthly',
  availableFrom: 'propertyAvailableFrom',
  furnishedState: 'furnishedState',
  petsAllowed: 'petsAllowed',
  billsIncluded: 'billsIncluded',
  includeRented: 'includeRented',
  isStudentAccommodation: 'isStudentAccommodation',
  isSharedAccommodation: 'isSharedAccommodation',
  rentalTerm: 'rentalTerm',
} as const;

function readFields<Fields extends Record<string, FilterKey>>(entries: FilterEntries, fields: Fields) {
  // For example, `['bedsMin', 'minBedrooms']` becomes `['bedsMin', '2']` when that entry holds
  // "2". Lists are passed on by reference, not copied.
  const values = Object.entries(fields).map(([field, key]) => [field, entries[key].selectedValue]);
  return Object.fromEntries(values) as { [Field in keyof Fields]: FilterValues[Fields[Field]] };
}

export function toForSaleFilters(entries: FilterEntries): ForSaleFilters {
  return readFields(entries, FOR_SALE_FIELDS);
}

export function toToRentFilters(entries: FilterEntries): ToRentFilters {
  // No store entry holds the frequency, because the rents in the store are monthly.
  return { ...readFields(entries, TO_RENT_FIELDS), priceFrequency: 'per_month' };
}

/** The fields of both sections, with the prices of the chosen one. */
export function toAllFilters(entries: FilterEntries): AllFilters {
  const section = entries.section.selectedValue;
  const forSale = toForSaleFilters(entries);
  const toRent = toToRentFilters(entries);
  // The later spread wins, which matters only for `priceMin` and `priceMax`: with "100000" for
  // sale and "500" to rent, a for-sale search gets "100000". The other shared fields read the same
  // entries on both sides.
  return section === SEARCH_TYPE.FOR_SALE
    ? { ...toRent, ...forSale, section }
    : { ...forSale, ...toRent, section };
}
