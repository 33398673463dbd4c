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
};
