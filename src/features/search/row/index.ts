export { SearchRow } from './search-row';
