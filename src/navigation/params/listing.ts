import type { GetListingDetailsQuery } from '@/graphql';
import type { Coordinates } from '@/utils/coordinates';

import type { SCREEN } from '../screen';

type ListingData = Extract<GetListingDetailsQuery['listingDetails'], { __typename: 'ListingData' }>;

export type ListingDetailsRouteParams = {
  listingId: string;
  featuredType?: string | null;
  semanticScore?: number | null;
  finding_method?: string;
};

/** Which of the two ids is present decides whether the map reports listing or property events. */
export type PropertyMapRouteParams = {
  coordinates: Coordinates;
  title?: string;
  listingId?: string;
  uprn?: string;
};

export type InfoRouteParams = { title: string } & (
  | { type: 'html-content'; html: string }
  | {
      type:
        | 'buyer-demand-info'
        | 'estimates-calculation'
        | 'listing-epc-info'
        | 'listing-size-info'
        | 'property-price-info';
    }
);

export type ImageViewerRouteParams = {
  uris: readonly string[];
  index?: number;
  testID?: string;
  onClose?: (index: number, offset: number) => void;
};

export type GalleryTab = 'Images' | 'Floor plans' | 'Map' | 'Street view';

export type ListingDetailsGalleryRouteParams = {
  listingDetails: ListingData;
  initialTab?: GalleryTab;
  hideCTA?: boolean;
};

export type ListingDownloadsRouteParams = Pick<ListingData, 'additionalLinks' | 'epc'>;

type ListingFloorplansRouteParams = {
  floorPlanImages?: NonNullable<ListingData['content']>['floorPlan'];
  floorPlans: ListingData['floorPlan'];
};

export type ListingReportRouteParams = {
  title: string;
  displayAddress: string;
  branchId: string;
  section: string;
  listingId: string;
};

export type ListingParams = {
  [SCREEN.LISTING_DETAILS]: ListingDetailsRouteParams;
  [SCREEN.LISTING_DETAILS_GALLERY]: ListingDetailsGalleryRouteParams;
  [SCREEN.IMAGE_VIEWER]: ImageViewerRouteParams;
  [SCREEN.PROPERTY_MAP]: PropertyMapRouteParams;
  [SCREEN.INFO]: InfoRouteParams;
  [SCREEN.PROPERTY_EV_CHARGING]: { coordinates: Coordinates };
  [SCREEN.LISTING_LANDMARKS]: Pick<ListingData, 'pointsOfInterest'>;
  [SCREEN.LISTING_DOWNLOADS]: ListingDownloadsRouteParams;
  [SCREEN.LISTING_FLOORPLANS]: ListingFloorplansRouteParams;
  [SCREEN.LISTING_ADDITIONAL_INFO]: Pick<ListingData, 'additionalNtsInfo'>;
  [SCREEN.LISTING_REPORT]: ListingReportRouteParams;
  [SCREEN.BUYING_SCHEME]: { content: string };
  [SCREEN.NEW_LISTINGS]: { listingIds: string[]; alertId: string };
  [SCREEN.HIDDEN_LISTINGS_SCREEN]: undefined;
};
