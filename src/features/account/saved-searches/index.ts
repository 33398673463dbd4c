export { reloadSavedSearches } from './reload-saved-searches';
