import { useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PHOTOS_ASPECT_RATIO } from '../../photos-layout';
import { HEADER_ROW_HEIGHT } from './constants';

/** Whether the photo still lies under the whole header. The caller is redrawn only when that changes. */
export function useIsOverPhoto() {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const threshold = width / PHOTOS_ASPECT_RATIO - (HEADER_ROW_HEIGHT + top);

  const offset = useRef(0);
  const [isOverPhoto, setIsOverPhoto] = useState(true);

  useLayoutEffect(() => setIsOverPhoto(offset.current < threshold), [threshold]);

  function followOffset(next: number) {
    if (next < threshold !== offset.current < threshold) setIsOverPhoto(next < threshold);
    offset.current = next;
  }

  return { isOverPhoto, followOffset };
}
