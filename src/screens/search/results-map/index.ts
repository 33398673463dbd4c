export { SearchResultsMapListScreen } from './search-results-map-list-screen';
