/*
 * Gathers the listing screens in one object of functions that return them. The imports are
 * ordinary ones, so loading this module brings in all of these screens together; only the choice
 * among them is left for later.
 */
import { ListingAdditionalNtsInfoScreen } from '@/screens/listing/additional-info';
import { BuyingSchemeScreen } from '@/screens/listing/buying-scheme';
import { ListingDownloadsScreen } from '@/screens/listing/downloads';
import { PropertyEvChargingScreen } from '@/screens/listing/ev-charging';
import { ListingFloorplansScreen } from '@/screens/listing/floorplans';
import { ImageViewerScreen } from '@/screens/listing/image-viewer';
import { InfoScreen } from '@/screens/listing/info';
import { ListingLandmarksScreen } from '@/screens/listing/landmarks';
import { ListingDetailsGalleryScreen } from '@/screens/listing/listing-gallery';
import { MyHomeListingCardScreen } from '@/screens/listing/my-home-listing-card';
import { PropertyMapScreen } from '@/screens/listing/property-map';
import { ListingReportScreen } from '@/screens/listing/report';

/**
 * Holds functions, not the components, so that an import is read when its screen is asked for and
 * not while this module loads, when an import cycle could still leave it undefined. It is the
 * shape that `screen` has in a `RouteRow`.
 */
export const LISTING_LATE = {
  ListingDetailsGalleryScreen: () => ListingDetailsGalleryScreen,
  ImageViewerScreen: () => ImageViewerScreen,
  PropertyMapScreen: () => PropertyMapScreen,
  InfoScreen: () => InfoScreen,
  PropertyEvChargingScreen: () => PropertyEvChargingScreen,
  ListingLandmarksScreen: () => ListingLandmarksScreen,
  ListingDownloadsScreen: () => ListingDownloadsScreen,
  ListingFloorplansScreen: () => ListingFloorplansScreen,
  ListingAdditionalNtsInfoScreen: () => ListingAdditionalNtsInfoScreen,
  ListingReportScreen: () => ListingReportScreen,
  MyHomeListingCardScreen: () => MyHomeListingCardScreen,
  BuyingSchemeScreen: () => BuyingSchemeScreen,
};
