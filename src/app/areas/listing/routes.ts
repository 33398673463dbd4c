import { cardOptions, modalOptions } from '@/design-system/header';
import { SemanticMatchIndicatorActionSheetContent } from '@/features/listing/card';
import { HiddenListingReasonActionSheetContent } from '@/features/listing/hidden';
import { SCREEN, TABS } from '@/navigation';
import { ListingDetailsScreen } from '@/screens/listing/listing-details';

import { late } from '../../late-code';
import { digits, optional } from '../address-fields';
import { type Area, IN_MEMORY, NO_HEADER, withBack } from '../area';

export const LISTING_AREA = {
  root: {
    [SCREEN.LISTING_DETAILS]: {
      screen: () => ListingDetailsScreen,
      options: NO_HEADER,
      address: { listingId: digits },
    },
    [SCREEN.LISTING_DETAILS_GALLERY]: {
      screen: late('ListingDetailsGalleryScreen'),
      options: withBack(),
      address: IN_MEMORY,
    },
    [SCREEN.IMAGE_VIEWER]: {
      screen: late('ImageViewerScreen'),
      options: { ...modalOptions, ...NO_HEADER },
      address: IN_MEMORY,
    },
    [SCREEN.PROPERTY_MAP]: { screen: late('PropertyMapScreen'), options: withBack(), address: IN_MEMORY },
    [SCREEN.INFO]: { screen: late('InfoScreen'), options: cardOptions, address: IN_MEMORY },
    [SCREEN.PROPERTY_EV_CHARGING]: {
      screen: late('PropertyEvChargingScreen'),
      options: withBack(),
      address: IN_MEMORY,
    },
    [SCREEN.LISTING_LANDMARKS]: {
      screen: late('ListingLandmarksScreen'),
      options: modalOptions,
      address: IN_MEMORY,
    },
    [SCREEN.LISTING_DOWNLOADS]: {
      screen: late('ListingDownloadsScreen'),
      options: modalOptions,
      address: IN_MEMORY,
    },
    [SCREEN.LISTING_FLOORPLANS]: {
      screen: late('ListingFloorplansScreen'),
      options: modalOptions,
      address: IN_MEMORY,
    },
    [SCREEN.LISTING_ADDITIONAL_INFO]: {
      screen: late('ListingAdditionalNtsInfoScreen'),
      options: modalOptions,
      address: IN_MEMORY,
    },
    [SCREEN.LISTING_REPORT]: {
      screen: late('ListingReportScreen'),
      options: modalOptions,
      address: IN_MEMORY,
    },
    [SCREEN.BUYING_SCHEME]: { screen: late('BuyingSchemeScreen'), options: modalOptions, address: IN_MEMORY },
    [SCREEN.MY_HOME_LISTING_CARD]: {
      screen: late('MyHomeListingCardScreen'),
      options: NO_HEADER,
      address: { listingId: digits, uprn: optional(digits) },
      tab: TABS.MY_HOME,
    },
  },
  sheets: {
    'hidden-listing-reason-action-sheet': {
      title: 'Select reason',
      getContent: () => HiddenListingReasonActionSheetContent,
    },
    'semantic-match-indicator-action-sheet': {
      title: 'Match details',
      getContent: () => SemanticMatchIndicatorActionSheetContent,
    },
  },
} satisfies Area;
