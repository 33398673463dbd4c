export { BACK_BUTTON, CLEAR_BUTTON } from './constants';
export { SearchBar } from './search-bar';
export type { SearchBarAdornment } from './types';
