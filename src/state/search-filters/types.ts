import type { SearchSortOrder, SearchType } from '@/config';

export type FilterOption = { label: string; value: string; key?: string };

export type FilterValue = string | string[] | boolean;

/** One filter as the store holds it. Writers replace only `selectedValue`. */
export type FilterEntry<Value extends FilterValue = FilterValue> = {
  selectedValue: Value;
  options?: FilterOption[];
  label?: string;
  info?: string;
};

/** "" includes such homes, "false" excludes them, "true" shows only them. */
type ThreeWay = string;

/**
 * Numbers are decimal texts. "No choice" has several spellings, which stored searches and the server
 * rely on: "", "0" (price and radius; for bedrooms it means Studio), "Any", "include", [""] and [].
 */
type SharedFilters = {
  radius: string;
  duration: string;
  transportType: string;
  bedsMin: string;
  bedsMax: string;
  bathsMin: string;
  bathsMax: string;
  priceMin: string;
  priceMax: string;
  propertySubType: string[];
  feature: string[];
  smartTags: string[];
  keywords: string;
  added: string;
  isRetirementHome: ThreeWay;
  sizeSqft: string;
  propertyType: string;
};

export type ForSaleFilters = SharedFilters & {
  /** "include", "exclude" or "only". */
  newHomes: string;
  isSharedOwnership: ThreeWay;
  isAuction: ThreeWay;
  includeSold: boolean;
  reducedPriceOnly: boolean;
  chainFree: boolean;
  tenure: string[];
  incentive: string[];
  buyerIncentive: string;
  isDevelopment: string;
};

export type ToRentFilters = SharedFilters & {
  availableFrom: string;
  furnishedState: string;
  petsAllowed: boolean;
  billsIncluded: boolean;
  includeRented: boolean;
  isStudentAccommodation: ThreeWay;
  isSharedAccommodation: ThreeWay;
  priceFrequency: string;
  rentalTerm: string;
};

/** No control of the app sets these, but a link of the web site may bring them along. */
export type WebSiteFilter = 'propertyType' | 'rentalTerm' | 'buyerIncentive' | 'isDevelopment';

export type AllFilters = ForSaleFilters & ToRentFilters & { section: SearchType };

/** The filters of one search. It has only its own section's, and one from a link only those it names. */
export type SearchFilters = Partial<ForSaleFilters & ToRentFilters>;

/** Encoded polylines of a map area: a list, or one text when it comes straight from the map. */
export type Polyenc = string | string[];

type SearchScope = { section: SearchType; polyenc?: Polyenc; category?: string; semanticKeywords?: string[] };

export type SearchParamsFilters = SearchFilters &
  SearchScope & {
    /** `value` is the place's label. Both are empty when unknown. */
    location: { value: string; identifier: string };
    viewType?: 'map' | 'list';
  };

/** Everything that one listing search is asked with. */
export type SearchParams = {
  /** From 1. */
  page: number;
  sortOrder?: SearchSortOrder;
  excludeRadius?: boolean;
  userAlertId?: string;
  filters: SearchParamsFilters;
};

/** The place of a search. */
export type GeoSuggestion = { geoIdentifier: string; geoLabel: string; geoSubLabel?: string | null };

/** The filters of a search that was kept, be it a recent or a saved one. */
export type KeptSearchFilters = SearchFilters & SearchScope & { geoSuggestion?: Partial<GeoSuggestion> };

export type RecentSearch = { kind: 'recent'; id: string; filters: KeptSearchFilters };
