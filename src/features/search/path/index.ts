export { getNormalisedSearchURL } from './get-normalised-search-url';
export { getPlaceLabel } from './get-place-label';
export { toSnakeCase } from './name-case';
export { normalisedURLToSearchParams, parseListingSearchFilters } from './parse-search-url';
export {
  FOR_SALE_ONLY_FILTER_KEYS,
  selectFiltersBySection,
  TO_RENT_ONLY_FILTER_KEYS,
} from './section-filters';
