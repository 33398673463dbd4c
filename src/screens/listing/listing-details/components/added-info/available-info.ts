import type { IconName } from '@/design-system/icon';
import { isDeepEqual } from '@/utils/equal';
import { compact } from '@/utils/list';

import type { ListingDetails } from '../../listing-details';

/** In the order of the rows. */
export const AVAILABLE_INFO = {
  floorplans: { label: 'Floor plans', startIcon: 'floorPlan' },
  video: { label: 'Video', startIcon: 'video' },
  'virtual-tour': { label: 'Virtual tour', startIcon: 'interactiveTour' },
  landmarks: { label: 'Nearby', startIcon: 'pin' },
  'nts-info': { label: 'Utilities, rights & restrictions', startIcon: 'lightBulb' },
  downloads: { label: 'Downloads', startIcon: 'document' },
  report: { label: 'Report this listing', startIcon: 'flag' },
} as const satisfies Record<string, { label: string; startIcon: IconName }>;

export type AddedInfoKey = keyof typeof AVAILABLE_INFO;

const toUrls = (media: readonly { url: string | null }[]) =>
  media.map(({ url }) => url ?? '').filter(Boolean);

/** The URLs of videos and tours. Some agents send their tours a second time, as videos. */
export function returnEmbeddedContent(content: ListingDetails['embeddedContent']) {
  const tours = compact(content?.tours);
  const videos = compact(content?.videos);

  return {
    videos: isDeepEqual(videos, tours) ? [] : toUrls(videos),
    virtualTours: toUrls([...tours, ...compact(content?.links)]),
  };
}

export function getAvailableAddedInfo(listing: ListingDetails, canReport: boolean): AddedInfoKey[] {
  const { content, floorPlan, pointsOfInterest, additionalLinks, epc } = listing;
  const { videos, virtualTours } = returnEmbeddedContent(listing.embeddedContent);

  const isShown: Record<AddedInfoKey, unknown> = {
    floorplans: content?.floorPlan?.length || floorPlan?.pdf?.length,
    video: videos.length,
    'virtual-tour': virtualTours.length,
    landmarks: pointsOfInterest?.length,
    'nts-info': true,
    downloads: additionalLinks?.length || epc?.image || epc?.pdf,
    report: canReport,
  };
  return (Object.keys(AVAILABLE_INFO) as AddedInfoKey[]).filter((key) => isShown[key]);
}
