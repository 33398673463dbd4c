import { useLayoutEffect, useRef, useState } from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';

import { useKeptBox } from '@/utils/hooks';

/** The page under view. It belongs to one list of photos: a recycled carousel starts again, asleep. */
export function usePaging(uris: readonly string[], onSwipe?: (page: number) => void, keptAs?: string) {
  const listRef = useRef<ScrollView>(null);
  const keptPage = useKeptBox(keptAs, 0);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [state, setState] = useState({ uris, page: keptPage.value, isAwake: keptPage.value > 0 });
  const { page, isAwake } = state.uris === uris ? state : { page: 0, isAwake: false };
  if (state.uris !== uris) setState({ uris, page: 0, isAwake: false });

  // Scroll events come faster than renders, so they are compared with this and not with the state.
  const live = useRef({ uris, page, width, hasScrolled: page > 0 });

  useLayoutEffect(() => {
    const { current } = live;
    if (current.uris !== uris) keptPage.value = current.page = 0;
    if (current.hasScrolled) listRef.current?.scrollTo({ x: current.page * width, animated: false });
    live.current = { uris, page: current.page, width, hasScrolled: current.page > 0 };
  }, [uris, width, keptPage]);

  const clampPage = (index: number) => Math.min(Math.max(index, 0), uris.length - 1);

  const showPage = (index: number) => {
    keptPage.value = live.current.page = index;
    setState({ uris, page: index, isAwake: true });
  };

  return {
    page,
    width,
    isAwake,
    wake: () => {
      if (!isAwake && uris.length > 1) showPage(page);
    },
    turn: (by: number) => listRef.current?.scrollTo({ x: clampPage(page + by) * width, animated: true }),
    /** Follows the viewer, unless the carousel was given other photos while that was open. */
    restore: (index: number) => {
      if (live.current.uris !== uris) return;
      showPage(index);
      live.current.hasScrolled = true;
      listRef.current?.scrollTo({ x: index * live.current.width, animated: false });
    },
    listProps: {
      ref: listRef,
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        if (layout.width > 0) setWidth(layout.width);
        // A carousel that was drawn anew under another screen could not scroll to its page there.
        const { page: shown, hasScrolled } = live.current;
        if (hasScrolled) listRef.current?.scrollTo({ x: shown * layout.width, animated: false });
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        // During a rotation the offset and the pages belong to different widths.
        if (Math.abs(nativeEvent.layoutMeasurement.width - width) > 1) return;
        live.current.hasScrolled = true;

        const index = clampPage(Math.round(nativeEvent.contentOffset.x / width));
        if (index === live.current.page) return;
        showPage(index);
        onSwipe?.(index);
      },
    },
  };
}
