export { BACK_BUTTON, CLEAR_BUTTON, DEFAULT_SEARCH_BAR_PLACEHOLDER } from './constants';
export { SearchBar } from './search-bar';
export type { SearchBarAdornment } from './types';
