export const HIDDEN_LISTINGS_PAGE_SIZE = 25;

export const HIDDEN_LISTINGS_TEXT = {
  emptyStateHeadline: "You don't have any hidden listings",
  emptyStateBody: 'Listings you hide will appear here',
  emptyStateCta: 'Find my next home',
  unhideButton: 'Unhide listing',
  hideAgainButton: 'Hide again',
} as const;

export const HIDDEN_LISTINGS_TEST_ID = {
  screen: 'hidden-listings-screen',
  loading: 'hidden-listings-screen-loading',
  list: 'hidden-listings-screen-list',
  empty: 'hidden-listings-screen-empty',
  unhiddenCard: 'hidden-listings-screen-unhidden-card',
  hideAgainButton: 'hidden-listings-screen-hide-again-button',
} as const;
