export { SearchFiltersScreen } from './search-filters-screen';
