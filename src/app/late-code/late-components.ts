import type { ComponentType } from 'react';

/**
 * Every screen and sheet that the app does not need in order to start. In the browser they form one
 * script of their own; one and not many, because the bundler moves whatever two such scripts share
 * back into the first. Each is required only when it is first opened.
 */
export const LATE_COMPONENTS = {
  SearchLocationsScreen: () => require('@/screens/search/search-locations').SearchLocationsScreen,
  SearchFiltersScreen: () => require('@/screens/search/search-filters').SearchFiltersScreen,
  SearchResultsScreen: () => require('@/screens/search/search-results').SearchResultsScreen,
  ListingDetailsScreen: () => require('@/screens/listing/listing-details').ListingDetailsScreen,
  ListingDetailsGalleryScreen: () => require('@/screens/listing/listing-gallery').ListingDetailsGalleryScreen,
  ImageViewerScreen: () => require('@/screens/listing/image-viewer').ImageViewerScreen,
  PropertyMapScreen: () => require('@/screens/listing/property-map').PropertyMapScreen,
  InfoScreen: () => require('@/screens/listing/info').InfoScreen,
  PrivacySettingsScreen: () => require('@/screens/privacy/privacy-settings').PrivacySettingsScreen,
  LegalScreen: () => require('@/screens/privacy/legal').LegalScreen,

  // With these two, the libraries for sheets, gestures and animation stay out of the first script.
  SheetHost: () => require('@/design-system/sheet-host').SheetHost,
  SignedInHome: () => require('@/screens/search/search-home/signed-in').SignedInHome,

  HiddenListingReasonSheet: () => require('@/features/hidden-listings').HiddenListingReasonActionSheetContent,
  SearchFiltersSheet: () => require('@/features/filter-chips').SearchFiltersActionSheetContent,
  SemanticMatchSheet: () => require('@/features/listing-card').SemanticMatchIndicatorActionSheetContent,
  SortResultsSheet: () => require('@/screens/search/search-results').SortResultsActionSheetContent,

  // The setting is read in place, so that the bundler drops these from every other build.
  CatalogueScreen: () =>
    process.env.EXPO_PUBLIC_DEMO === '1' && require('@/dev-tools/catalogue').CatalogueScreen,
  LongListScreen: () =>
    process.env.EXPO_PUBLIC_DEMO === '1' && require('@/dev-tools/long-list').LongListScreen,
} satisfies Record<string, () => ComponentType>;
