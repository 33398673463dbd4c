/**
 * Holds the ids by which controls are found, and the tab names that double as keys.
 */
export const testIds = {
  searchBar: 'search-filters-screen-search-bar',
  goToResultsButton: 'go-to-results-button',
  clearFilterButton: 'clear-filter-button',
  travelTimeToggle: 'travel-time-toggle',
  travelTimeFilterRow: 'travel-time-filter-row',
} as const;

export const FOR_SALE_TAB = 'For sale';
export const TO_RENT_TAB = 'To rent';
