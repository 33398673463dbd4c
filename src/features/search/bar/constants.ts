export const DEFAULT_SEARCH_BAR_PLACEHOLDER = 'Search e.g. Oxford or NW3';

export const TEST_ID = {
  searchBar: 'search-bar',
  backButton: 'search-bar-back-button',
  clearButton: 'search-bar-clear-button',
  saveSearchButton: 'search-bar-save-search-button',
  inputAndActionButtonWrapper: 'search-bar-input-and-action-button-wrapper',
  shareButton: 'search-bar-share-button',
} as const;

export const ACCESSIBILITY_LABEL = {
  backButton: 'Go back',
  clearButton: 'Clear search term',
  saveSearchButton: 'Save search',
  saveSearchButtonDelete: 'Delete saved search',
} as const;

export const ACCESSIBILITY_HINT = {
  backButton: 'Goes back to the previous screen',
  clearButton: 'Clears the search term from the search input',
  saveSearchButton: 'Saves the search',
  saveSearchButtonDelete: 'Deletes the saved search',
} as const;

const textsOf = (button: keyof typeof ACCESSIBILITY_LABEL) => ({
  label: ACCESSIBILITY_LABEL[button],
  hint: ACCESSIBILITY_HINT[button],
});

export const COPY_TEXT = {
  accessibility: {
    back_button: textsOf('backButton'),
    clear_button: textsOf('clearButton'),
    save_search_button: textsOf('saveSearchButton'),
    delete_saved_search_button: textsOf('saveSearchButtonDelete'),
  },
};
