import { getFloorPlans } from '@/features/listing/model';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { getPageTaxonomy, type ListingDetails } from '../../listing-details';
import { returnEmbeddedContent, type AddedInfoKey } from './available-info';

type RowEvent =
  | 'Click Floorplan'
  | 'Click Video'
  | 'Click Virtual Tour'
  | 'Click Nearby'
  | 'Click Downloads'
  | 'Click Report This Listing';

export function useRowActions(listing: ListingDetails): Record<AddedInfoKey, () => void> {
  const navigation = useAppNavigation();

  const track = (eventName: RowEvent, screen: string) =>
    trackEvent({ eventName, taxonomy: { ...getPageTaxonomy(listing), screen } });

  function openPage(title: string, [url]: string[]) {
    if (url) navigation.navigate(SCREEN.WEB_VIEW, { title, url });
  }

  return {
    floorplans() {
      const sources = { floorPlanImages: listing.content?.floorPlan, floorPlans: listing.floorPlan };
      const plans = getFloorPlans(sources);
      if (plans?.type === 'pdf') navigation.navigate(SCREEN.LISTING_FLOORPLANS, sources);
      else if (plans?.uris.length) navigation.navigate(SCREEN.IMAGE_VIEWER, { uris: plans.uris });
      track('Click Floorplan', 'listingDetailsFloorPlan');
    },
    video() {
      track('Click Video', 'listingDetailsVideo');
      openPage('Video', returnEmbeddedContent(listing.embeddedContent).videos);
    },
    'virtual-tour'() {
      track('Click Virtual Tour', 'listingDetailsVirtualTour');
      openPage('Virtual tour', returnEmbeddedContent(listing.embeddedContent).virtualTours);
    },
    landmarks() {
      navigation.navigate(SCREEN.LISTING_LANDMARKS, { pointsOfInterest: listing.pointsOfInterest });
      track('Click Nearby', 'listingDetailsNearby');
    },
    'nts-info'() {
      navigation.navigate(SCREEN.LISTING_ADDITIONAL_INFO, { additionalNtsInfo: listing.additionalNtsInfo });
    },
    downloads() {
      const { additionalLinks, epc } = listing;
      navigation.navigate(SCREEN.LISTING_DOWNLOADS, { additionalLinks, epc });
      track('Click Downloads', 'listingDetailsDownloads');
    },
    report() {
      const { listingId, title, displayAddress, section } = listing;
      const branchId = listing.branchV2?.branchId;
      if (branchId != null && section && displayAddress) {
        navigation.navigate(SCREEN.LISTING_REPORT, {
          listingId,
          title: title ?? '',
          displayAddress,
          section,
          branchId: String(branchId),
        });
      }
      track('Click Report This Listing', 'listingDetailsReport');
    },
  };
}
