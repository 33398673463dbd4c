import { getFloorPlans, type FloorPlanSet, type Sparse } from '@/features/listing/model';
import { hasCoordinates } from '@/features/common/map';
import type { GalleryTab, ListingDetailsGalleryRouteParams } from '@/navigation';
import type { Coordinates } from '@/utils/coordinates';

type Listing = Sparse<ListingDetailsGalleryRouteParams['listingDetails']>;

export type GalleryRoute =
  | { key: 'Images'; photos: NonNullable<Listing['propertyImage']> }
  | { key: 'Floor plans'; floorPlans: FloorPlanSet }
  | { key: 'Map' | 'Street view'; coordinates: Coordinates };

export const TAB_EVENTS = {
  Images: { eventName: 'Viewed Page', screen: 'listingDetailsGalleryImages' },
  'Floor plans': { eventName: 'Click Floorplan', screen: 'listingDetailsGalleryScreenFloorPlans' },
  Map: { eventName: 'Click Map', screen: 'listingDetailsGalleryScreenMapView' },
  'Street view': { eventName: 'Click Map - Street', screen: 'listingDetailsGalleryScreenStreetView' },
} as const satisfies Record<GalleryTab, object>;

/** The tabs for which the listing has something to show, each with what it shows. */
export function getGalleryTabs({ propertyImage, content, floorPlan, location }: Listing): GalleryRoute[] {
  const floorPlans = getFloorPlans({ floorPlanImages: content?.floorPlan, floorPlans: floorPlan });
  const coordinates = location?.coordinates;
  const tabs: GalleryRoute[] = [];

  if (propertyImage?.some(({ filename }) => filename)) tabs.push({ key: 'Images', photos: propertyImage });
  if (floorPlans?.uris.length) tabs.push({ key: 'Floor plans', floorPlans });
  if (hasCoordinates(coordinates))
    tabs.push({ key: 'Map', coordinates }, { key: 'Street view', coordinates });
  return tabs;
}
