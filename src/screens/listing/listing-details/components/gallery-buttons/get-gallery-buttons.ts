import type { IconName } from '@/design-system/icon';
import type { GalleryTab } from '@/navigation';

import { getCoordinates, type ListingDetails } from '../../listing-details';

type IconEvent = `Click Icon ${'Images' | 'Floor Plans' | 'Map' | 'Street View'}`;

export type GalleryButton = { icon: IconName; text: string; eventName: IconEvent; initialTab: GalleryTab };

const PLACE_BUTTONS: GalleryButton[] = [
  { icon: 'map', text: 'Map', eventName: 'Click Icon Map', initialTab: 'Map' },
  { icon: 'pin', text: 'Street view', eventName: 'Click Icon Street View', initialTab: 'Street view' },
];

function countedButton(
  items: readonly unknown[] | null | undefined,
  { text, ...button }: GalleryButton,
): GalleryButton[] {
  const length = items?.length;
  return length ? [{ ...button, text: `${length} ${text}${length > 1 ? 's' : ''}` }] : [];
}

export function getGalleryButtons(
  listing: Pick<ListingDetails, 'propertyImage' | 'content' | 'location'>,
): GalleryButton[] {
  return [
    ...countedButton(listing.propertyImage, {
      icon: 'gallery',
      text: 'Photo',
      eventName: 'Click Icon Images',
      initialTab: 'Images',
    }),
    ...countedButton(listing.content?.floorPlan, {
      icon: 'floorPlan',
      text: 'Floor plan',
      eventName: 'Click Icon Floor Plans',
      initialTab: 'Floor plans',
    }),
    ...(getCoordinates(listing) ? PLACE_BUTTONS : []),
  ];
}
