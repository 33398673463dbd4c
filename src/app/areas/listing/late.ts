export const LISTING_LATE = {
  ListingDetailsGalleryScreen: () =>
    (require('@/screens/listing/listing-gallery') as typeof import('@/screens/listing/listing-gallery'))
      .ListingDetailsGalleryScreen,
  ImageViewerScreen: () =>
    (require('@/screens/listing/image-viewer') as typeof import('@/screens/listing/image-viewer'))
      .ImageViewerScreen,
  PropertyMapScreen: () =>
    (require('@/screens/listing/property-map') as typeof import('@/screens/listing/property-map'))
      .PropertyMapScreen,
  InfoScreen: () => (require('@/screens/listing/info') as typeof import('@/screens/listing/info')).InfoScreen,
  PropertyEvChargingScreen: () =>
    (require('@/screens/listing/ev-charging') as typeof import('@/screens/listing/ev-charging'))
      .PropertyEvChargingScreen,
  ListingLandmarksScreen: () =>
    (require('@/screens/listing/landmarks') as typeof import('@/screens/listing/landmarks'))
      .ListingLandmarksScreen,
  ListingDownloadsScreen: () =>
    (require('@/screens/listing/downloads') as typeof import('@/screens/listing/downloads'))
      .ListingDownloadsScreen,
  ListingFloorplansScreen: () =>
    (require('@/screens/listing/floorplans') as typeof import('@/screens/listing/floorplans'))
      .ListingFloorplansScreen,
  ListingAdditionalNtsInfoScreen: () =>
    (require('@/screens/listing/additional-info') as typeof import('@/screens/listing/additional-info'))
      .ListingAdditionalNtsInfoScreen,
  ListingReportScreen: () =>
    (require('@/screens/listing/report') as typeof import('@/screens/listing/report')).ListingReportScreen,
  MyHomeListingCardScreen: () =>
    (
      require('@/screens/listing/my-home-listing-card') as typeof import('@/screens/listing/my-home-listing-card')
    ).MyHomeListingCardScreen,
  BuyingSchemeScreen: () =>
    (require('@/screens/listing/buying-scheme') as typeof import('@/screens/listing/buying-scheme'))
      .BuyingSchemeScreen,
};
