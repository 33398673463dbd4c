export { NewRecentSearches } from './new-recent-searches';
export { parseSavedSearchDescription } from './parse-saved-search-description';
export { rememberSearch } from './remember-search';
export { useRecentSearches } from './use-recent-searches';
