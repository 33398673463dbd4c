import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCarouselAspectRatio } from '@/design-system/carousel';
import { useIsTablet } from '@/platform/system/device';

/** What the price, the title and the bar at the foot need of a tablet's low window. */
const ROOM_BELOW = 256;
const MIN_HEIGHT = 160;

/** The height of the photos at the top of the page. Without a limit, they would hide the price in a low window. */
export function usePhotosHeight(): number {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isTablet = useIsTablet();
  const usualHeight = width / useCarouselAspectRatio();
  if (!isTablet) return usualHeight;

  const availableHeight = Math.max(height - bottom - ROOM_BELOW, MIN_HEIGHT);
  return Math.min(usualHeight, availableHeight);
}
