export const LISTING_DETAILS_SCREEN_HEADER_TEST_ID = {
  backButton: 'listing-details-screen-header-back-button',
  headerTitle: 'listing-details-screen-header-title',
  listingPrice: 'listing-details-screen-header-listing-price',
  saveListingButton: 'listing-details-screen-header-save-listing-button',
  shareButton: 'listing-details-screen-header-share-button',
} as const;
