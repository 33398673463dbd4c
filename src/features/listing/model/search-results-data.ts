import type { SearchListingsAppQuery } from '@/graphql';

import type { ListingItem } from './listing-item';

export type SearchListingsReply = NonNullable<SearchListingsAppQuery['searchListings']>;

/** Spread into every analytics event of a search. An answer has arrived once `brand` is not empty. */
export type SearchAnalyticsTaxonomy = Partial<
  Omit<NonNullable<SearchListingsReply['lsrpAnalyticsTaxonomy']>, '__typename' | 'outcodes'>
> & { outcodes: string[]; geoIdentifier?: string };

export type SearchResultsData = {
  analyticsTaxonomy: SearchAnalyticsTaxonomy;
  /** The lists are null while there is no answer. */
  listings: Record<'regular' | 'featured' | 'extended', ListingItem[] | null>;
  geoData: {
    bounds?: unknown;
    /** The searched area as a GeoJSON geometry. */
    polygon?: unknown;
    coordinates?: [longitude: number, latitude: number];
    geoIdentifier?: string;
    label?: string;
    geoType?: string;
    radius: number | null;
  };
  pagination: { totalResults: number; totalResultsWasLimited: boolean; pageNumber: number };
};

const emptyAnalyticsTaxonomy: SearchAnalyticsTaxonomy = {
  url: '',
  areaName: '',
  activity: '',
  brand: '',
  countryCode: '',
  countyAreaName: '',
  currencyCode: '',
  geoIdentifier: '',
  listingsCategory: '',
  outcode: '',
  outcodes: [],
  page: '',
  postalArea: '',
  radius: null,
  regionName: null,
  resultsSort: '',
  searchGuid: '',
  searchIdentifier: '',
  section: '',
  searchLocation: null,
  viewType: '',
  searchResultsCount: 0,
  expandedResultsCount: 0,
  totalResults: 0,
  bedsMax: null,
  bedsMin: null,
  priceMax: null,
  priceMin: null,
};

const emptySearchGeoData: SearchResultsData['geoData'] = { polygon: null, radius: null };

/** Stands for no answer: none has arrived yet, or the request failed. */
export const emptySearchResults: SearchResultsData = {
  listings: { extended: null, featured: null, regular: null },
  analyticsTaxonomy: emptyAnalyticsTaxonomy,
  geoData: emptySearchGeoData,
  pagination: { pageNumber: 1, totalResults: 0, totalResultsWasLimited: false },
};
