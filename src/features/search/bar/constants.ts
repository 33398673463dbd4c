import type { SearchBarAdornment } from './types';

export const DEFAULT_SEARCH_BAR_PLACEHOLDER = 'Search e.g. Oxford or NW3';

export const TEST_ID = {
  searchBar: 'search-bar',
  inputAndActionButtonWrapper: 'search-bar-input-and-action-button-wrapper',
} as const;

export const BACK_BUTTON = {
  icon: 'chevronLeft',
  tone: 'brand',
  testID: 'search-bar-back-button',
  accessibilityLabel: 'Go back',
  accessibilityHint: 'Goes back to the previous screen',
} satisfies SearchBarAdornment;

export const CLEAR_BUTTON = {
  icon: 'clear',
  testID: 'search-bar-clear-button',
  accessibilityLabel: 'Clear search term',
  accessibilityHint: 'Clears the search term from the search input',
} satisfies SearchBarAdornment;
