export {
  ACCESSIBILITY_HINT,
  ACCESSIBILITY_LABEL,
  COPY_TEXT,
  DEFAULT_SEARCH_BAR_PLACEHOLDER,
  TEST_ID,
} from './constants';
export { SearchBar } from './search-bar';
export type { SearchBarAdornment, SearchBarProps } from './types';
