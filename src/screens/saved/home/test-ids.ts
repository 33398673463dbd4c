export const SAVED_LISTING_SCREEN_TEST_IDS = {
  header: 'saved-listings-screen-header',
  title: 'saved-listings-screen-title',
  filters: 'saved-listings-screen-filters',
  emptyState: 'saved-listings-screen-empty-state',
  skeleton: 'saved-listings-screen-skeleton-loader',
  list: 'saved-search-results',
  listingCard: 'saved-listings-screen-listing-card',
} as const;
