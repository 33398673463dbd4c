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
  // The pager also reports the pages that it lands on when one is added or removed. Nobody turns it then.
  const turnedBy = useRef<'user' | 'app'>(undefined);

  useEffect(() => {
    if (shown.current.count !== pages.length) {
      pager.current?.setPageWithoutAnimation(index);
    } else if (shown.current.index !== index) {
      turnedBy.current = 'app';
      pager.current?.setPage(index);
    }
    shown.current = { index, count: pages.length };
  }, [index, pages.length]);

  function follow(state: 'idle' | 'dragging' | 'settling') {
    if (state === 'idle') turnedBy.current = undefined;
    if (state === 'dragging') turnedBy.current = 'user';
    // TalkBack and switches turn a page without a drag.
    if (state === 'settling') turnedBy.current ??= 'user';
  }

  return (
    <PagerView
      ref={pager}
      initialPage={initialPage}
      scrollEnabled={canSwipe}
      offscreenPageLimit={pages.length}
      onPageScrollStateChanged={({ nativeEvent }) => follow(nativeEvent.pageScrollState)}
      onPageSelected={({ nativeEvent: { position } }) => {
        if (turnedBy.current !== 'user') return;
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
