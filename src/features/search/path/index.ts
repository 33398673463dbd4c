export { getNormalisedSearchURL } from './get-normalised-search-url';
export { getPlaceLabel } from './get-place-label';
export { toSnakeCase } from './name-case';
export { normalisedURLToSearchParams } from './parse-search-url';
