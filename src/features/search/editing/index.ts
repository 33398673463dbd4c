export { loadSearchForEditing } from './load-search-for-editing';
