import { useLayoutEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_ROW_HEIGHT } from './header';

/** Whether the photo at a page's top still lies under the whole header. Only a change of that redraws the caller. */
export function useIsOverPhoto(photoHeight: number) {
  const { top } = useSafeAreaInsets();
  const threshold = photoHeight - (HEADER_ROW_HEIGHT + top);

  const offset = useRef(0);
  const [isOverPhoto, setIsOverPhoto] = useState(true);

  useLayoutEffect(() => setIsOverPhoto(offset.current < threshold), [threshold]);

  function followOffset(newOffset: number) {
    const wasOver = offset.current < threshold;
    const isOver = newOffset < threshold;
    if (isOver !== wasOver) setIsOverPhoto(isOver);
    offset.current = newOffset;
  }

  return { isOverPhoto, followOffset };
}
