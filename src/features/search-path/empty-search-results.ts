// What the results screens work with before an answer arrives and after a failure.

export const emptyAnalyticsTaxonomy = {
  url: '',
  areaName: '',
  activity: '',
  brand: '',
  countryCode: '',
  countyAreaName: '',
  currencyCode: '',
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
  geoIdentifier: '',
};

export const emptyAnalyticsEcommerce = {
  currencyCode: '',
  impressions: [{ id: 0, list: '', position: 0, variant: '' }],
};

export const emptySearchGeoData = { polygon: null, radius: null };

export const emptySearchResults = {
  listings: { extended: null, featured: null, regular: null },
  analyticsTaxonomy: emptyAnalyticsTaxonomy,
  geoData: emptySearchGeoData,
  pagination: { pageNumber: 1, totalResults: 0, totalResultsWasLimited: false },
};
