/**
 * Fixed strings by which tests find parts of the landing, such as its search bar.
 */
export const HOUSE_PRICES_SCREEN_TEST_IDS = {
  searchBar: 'house-prices-screen-search-bar',
  housePricesEmptyState: 'house-prices-screen-empty-state',
  housePricesTrackedProperties: 'house-prices-tracked-properties',
  skeleton: 'house-prices-screen-skeleton-loader',
} as const;
