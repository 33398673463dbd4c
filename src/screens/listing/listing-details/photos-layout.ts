import { useWindowDimensions } from 'react-native';

import { useIsTablet } from '@/platform/system/device';

/** The shape in which agents take their photos. */
export const PHOTO_ASPECT_RATIO = 1.5;

/** Across a whole tablet, one photo would be cut to a strip and still push the price out of sight. */
const TABLET_SHARE_OF_WIDTH = 2 / 3;

/** What the first rows, down to the room counts, and the bar at the foot need of a low window. */
const ROOM_BELOW = 320;
const MIN_HEIGHT = 160;

/** The height of the band of photos at the top of the page. */
export function usePhotosHeight(): number {
  const { width, height } = useWindowDimensions();
  const isTablet = useIsTablet();
  if (!isTablet) return width / PHOTO_ASPECT_RATIO;
  return Math.min(
    (width * TABLET_SHARE_OF_WIDTH) / PHOTO_ASPECT_RATIO,
    Math.max(height - ROOM_BELOW, MIN_HEIGHT),
  );
}
