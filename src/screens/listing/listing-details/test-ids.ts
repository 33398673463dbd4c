export const LISTING_DETAILS_SCREEN_TEST_ID = {
  emptyStateContainer: 'listing-details-screen-empty-state',
  skeleton: 'listing-details-screen-skeleton',
  screen: 'listing-details-screen',
  header: 'listing-details-screen-header',
  imageGallery: 'listing-details-screen-image-gallery',
  primaryDetails: 'listing-details-screen-primary-details',
  map: 'listing-details-screen-map',
  nearestStation: 'listing-details-screen-listing-nearest-station',
  description: 'listing-details-screen-listing-description',
  saveButton: 'listing-details-save-button',
} as const;
