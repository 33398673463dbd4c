import { Dimensions } from 'react-native';

import { hideListing } from '@/features/listing/hidden';
import { mediaToUri } from '@/features/listing/model';
import { navigate, SCREEN } from '@/navigation';

import { loadListing } from './load-listing';
import type { Samples } from './types';

const WITH_PDF_FLOOR_PLANS = 70_000_016;
const NORTH_OXFORD = { latitude: 51.7658, longitude: -1.2662 };

export const listingSamples: Samples = {
  gallery: async () => navigate(SCREEN.LISTING_DETAILS_GALLERY, { listingDetails: await loadListing() }),
  'image-viewer': async () => {
    const { propertyImage } = await loadListing();
    navigate(SCREEN.IMAGE_VIEWER, { uris: mediaToUri(propertyImage ?? [], Dimensions.get('window')) });
  },
  'property-map': () => navigate(SCREEN.PROPERTY_MAP, { coordinates: NORTH_OXFORD, title: 'North Oxford' }),
  'size-info': () => navigate(SCREEN.INFO, { title: 'Size', type: 'listing-size-info' }),
  chargers: () => navigate(SCREEN.PROPERTY_EV_CHARGING, { coordinates: NORTH_OXFORD }),
  nearby: async () => {
    const { pointsOfInterest } = await loadListing();
    navigate(SCREEN.LISTING_LANDMARKS, { pointsOfInterest });
  },
  utilities: async () => {
    const { additionalNtsInfo } = await loadListing();
    navigate(SCREEN.LISTING_ADDITIONAL_INFO, { additionalNtsInfo });
  },
  downloads: async () => {
    const { additionalLinks, epc } = await loadListing();
    navigate(SCREEN.LISTING_DOWNLOADS, { additionalLinks, epc });
  },
  'floor-plan-files': async () => {
    const { floorPlan } = await loadListing(WITH_PDF_FLOOR_PLANS);
    navigate(SCREEN.LISTING_FLOORPLANS, { floorPlans: floorPlan });
  },
  'report-listing': async () => {
    const { listingId, title, displayAddress, section, branchV2 } = await loadListing();
    navigate(SCREEN.LISTING_REPORT, {
      listingId,
      section,
      title: title ?? '',
      displayAddress: displayAddress ?? '',
      branchId: String(branchV2?.branchId),
    });
  },
  'hidden-listing-reason-action-sheet': ({ showSheet }) => {
    const listingId = '70000005';
    hideListing(listingId);
    showSheet('hidden-listing-reason-action-sheet', { payload: { listingId } });
  },
  'buying-scheme': () =>
    navigate(SCREEN.BUYING_SCHEME, {
      content:
        'With Shared Ownership you buy a share of a home and pay rent on the rest. You can buy further shares later, until you own all of it.',
    }),
};
