import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import PagerView from 'react-native-pager-view';

import type { PagerProps } from './types';

const FILL = { flex: 1 };

/** Pages side by side, all of them mounted. */
export function Pager({ pages, index, onSwipe, canSwipe }: PagerProps) {
  const pager = useRef<PagerView>(null);
  const [initialPage] = useState(index);
  const shown = useRef({ index, count: pages.length });
  // The pager also reports the pages that it lands on when one is added or removed.
  const isSwiping = useRef(false);

  useEffect(() => {
    if (shown.current.count !== pages.length) pager.current?.setPageWithoutAnimation(index);
    else if (shown.current.index !== index) pager.current?.setPage(index);
    shown.current = { index, count: pages.length };
  }, [index, pages.length]);

  return (
    <PagerView
      ref={pager}
      initialPage={initialPage}
      scrollEnabled={canSwipe}
      offscreenPageLimit={pages.length}
      onPageScrollStateChanged={({ nativeEvent: { pageScrollState } }) => {
        if (pageScrollState !== 'settling') isSwiping.current = pageScrollState === 'dragging';
      }}
      onPageSelected={({ nativeEvent: { position } }) => {
        if (!isSwiping.current) return;
        shown.current.index = position;
        onSwipe(position);
      }}
      style={FILL}
    >
      {pages.map(({ key, content }, position) => (
        <View key={key} collapsable={false} aria-hidden={position !== index}>
          {content}
        </View>
      ))}
    </PagerView>
  );
}
