import type { IconName } from '@/design-system/icon';
import type { GalleryTab } from '@/navigation';

import { getCoordinates, type ListingDetails } from '../../listing-details';

type IconEvent = `Click Icon ${'Images' | 'Floor Plans' | 'Map' | 'Street View'}`;

export type GalleryButton = { icon: IconName; text: string; eventName: IconEvent; initialTab: GalleryTab };

const PLACE_BUTTONS: GalleryButton[] = [
  { icon: 'map', text: 'Map', eventName: 'Click Icon Map', initialTab: 'Map' },
  { icon: 'pin', text: 'Street view', eventName: 'Click Icon Street View', initialTab: 'Street view' },
];

const formatCount = (count: number, noun: string) => `${count} ${noun}${count > 1 ? 's' : ''}`;

export function getGalleryButtons(
  listing: Pick<ListingDetails, 'propertyImage' | 'content' | 'location'>,
): GalleryButton[] {
  const photoCount = listing.propertyImage?.length ?? 0;
  const floorPlanCount = listing.content?.floorPlan?.length ?? 0;
  const buttons: GalleryButton[] = [];

  if (photoCount > 0) {
    buttons.push({
      icon: 'gallery',
      text: formatCount(photoCount, 'Photo'),
      eventName: 'Click Icon Images',
      initialTab: 'Images',
    });
  }
  if (floorPlanCount > 0) {
    buttons.push({
      icon: 'floorPlan',
      text: formatCount(floorPlanCount, 'Floor plan'),
      eventName: 'Click Icon Floor Plans',
      initialTab: 'Floor plans',
    });
  }
  if (getCoordinates(listing)) buttons.push(...PLACE_BUTTONS);
  return buttons;
}
