/*
 * Builds the starting entry of each search filter from the option tables, and a smaller set of
 * entries for house prices. Four small helpers give an entry its shape: one of several options, a
 * list, a text or a switch. The key and value types are derived from the resulting object, so a
 * filter added there reaches the typed actions and the flat-filter tables without a second
 * declaration. The search reducer uses these same objects as its initial state and when it resets.
 */
import { SEARCH_TYPE, type SearchType } from '@/config';

import {
  DURATION,
  FURNISHED_STATE_VALUES,
  LAST_SOLD_WITHIN,
  PROPERTY_ADDED,
  PROPERTY_AVAILABLE_FROM,
  PROPERTY_TYPES,
  RADIUS,
  SIZE_SQ_FT,
  TRANSPORT_TYPE,
} from './option-tables';
import { BATHROOMS, BEDROOMS, MONTHLY_RENTS, SALE_PRICES } from './range-tables';
import type { FilterEntry, FilterOption } from './types';

type Caption = Pick<FilterEntry, 'label' | 'info'>;

/**
 * The first row supplies the default, so reordering a table changes what an untouched filter
 * means: `RADIUS` starts at "0" and `DURATION` at "". An empty table would give "".
 */
const choice = (options: FilterOption[]): FilterEntry<string> => ({
  options,
  selectedValue: options[0]?.value ?? '',
});
/**
 * An untouched list is `['']`, with a length of 1, and not `[]`. `semanticKeywords` passes `[]`
 * instead because the search reducer takes a length above 0 to mean that features were chosen. The
 * default is created anew on each call, so the entries do not share an array.
 */
const multiple = (selectedValue = ['']): FilterEntry<string[]> => ({ selectedValue });
const text = (caption: Caption, selectedValue = ''): FilterEntry<string> => ({ ...caption, selectedValue });
const toggle = (caption: Caption): FilterEntry<boolean> => ({ ...caption, selectedValue: false });

/**
 * The annotation keeps the value type as wide as `SearchType`; `FilterValues` takes it from here,
 * so the section can be set to either kind of search.
 */
const section: FilterEntry<SearchType> = { selectedValue: SEARCH_TYPE.FOR_SALE };

/** The search slice's entries before the user has chosen anything. */
export const filtersOptions = {
  section,
  propertySubType: multiple(),
  tenure: multiple(),
  feature: multiple(),
  smartTags: multiple(),
  radius: choice(RADIUS),
  duration: choice(DURATION),
  transportType: choice(TRANSPORT_TYPE),
  minBedrooms: choice(BEDROOMS.min),
  maxBedrooms: choice(BEDROOMS.max),
  minBathrooms: choice(BATHROOMS.min),
  maxBathrooms: choice(BATHROOMS.max),
  propertyAdded: choice(PROPERTY_ADDED),
  propertyAvailableFrom: choice(PROPERTY_AVAILABLE_FROM),
  keywords: text({ label: 'Keywords' }),
  minPrice: choice(SALE_PRICES.min),
  maxPrice: choice(SALE_PRICES.max),
  sizeSqft: choice(SIZE_SQ_FT),
  newHomes: text({ label: 'New-build homes', info: 'Including off-plan properties' }, 'include'),
  isSharedOwnership: text({
    label: 'Shared ownership',
    info: 'Buy part of the property and pay rent on the remainder',
  }),
  isAuction: text({ label: 'Auction', info: 'Properties that are for sale by auction' }),
  underOfferOrSold: toggle({
    label: 'Under offer of sold STC',
    info: 'An offer has been accepted or property sold subject to contract',
  }),
  isRetirementHome: text({
    label: 'Retirement homes',
    info: 'Specialist properties with dedicated features',
  }),
  furnishedState: choice(FURNISHED_STATE_VALUES),
  minPriceMonthly: choice(MONTHLY_RENTS.min),
  maxPriceMonthly: choice(MONTHLY_RENTS.max),
  isStudentAccommodation: text({ label: 'Student accommodation', info: 'Properties suitable for students' }),
  isSharedAccommodation: text({
    label: 'House share',
    info: 'Properties  with shared with amenities between tenants',
  }),
  billsIncluded: toggle({
    label: 'Bills included',
    info: 'Rent includes bills such as gas, electricity and water',
  }),
  petsAllowed: toggle({ label: 'Pets allowed', info: 'Only properties that allow pets' }),
  includeRented: toggle({
    label: 'Show let or let agreed',
    info: 'Properties that already have agreed tenancies',
  }),
  geoSuggestion: text({}),
  reducedPriceOnly: toggle({ label: 'Reduced price only' }),
  chainFree: toggle({ label: 'Chain free' }),
  incentive: multiple(),
  propertyType: text({}),
  rentalTerm: text({}),
  buyerIncentive: text({}),
  isDevelopment: text({}),
  semanticKeywords: multiple([]),
};

/** `geoSuggestion` is left out: no control writes it, and loading a search drops it. */
export type FilterEntries = Omit<typeof filtersOptions, 'geoSuggestion'>;
export type FilterKey = keyof FilterEntries;
export type FilterValues = { [Key in FilterKey]: FilterEntries[Key]['selectedValue'] };

/** The keys of the filters that hold this kind of value, such as `FilterKeyOf<boolean>`. */
export type FilterKeyOf<Value> = {
  /**
   * Keys whose value does not fit become `never`, which vanishes from the union when the mapped
   * type is indexed. `FilterKeyOf<boolean>` thus leaves just the entries built with `toggle`, such
   * as `chainFree` and `petsAllowed`.
   */
  [Key in FilterKey]: FilterValues[Key] extends Value ? Key : never;
}[FilterKey];

/**
 * These entries are separate from the search's, though the room tables are the same arrays.
 * `propertyType` is a choice with options here, while the search entry of that name is a plain
 * text.
 */
export const housePricesFiltersOptions = {
  minBedrooms: choice(BEDROOMS.min),
  maxBedrooms: choice(BEDROOMS.max),
  minBathrooms: choice(BATHROOMS.min),
  maxBathrooms: choice(BATHROOMS.max),
  lastSoldWithin: choice(LAST_SOLD_WITHIN),
  propertyType: choice(PROPERTY_TYPES),
};

export type HousePricesFilterEntries = typeof housePricesFiltersOptions;
export type HousePricesFilterKey = keyof HousePricesFilterEntries;
