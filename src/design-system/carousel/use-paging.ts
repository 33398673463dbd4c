import { useLayoutEffect, useRef, useState } from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';

/** The page under view. It belongs to one list of photos: a recycled carousel starts again, asleep. */
export function usePaging(uris: readonly string[], onSwipe?: (page: number) => void) {
  const listRef = useRef<ScrollView>(null);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [state, setState] = useState({ uris, page: 0, isAwake: false });
  const { page, isAwake } = state.uris === uris ? state : { page: 0, isAwake: false };
  if (state.uris !== uris) setState({ uris, page: 0, isAwake: false });

  // Scroll events come faster than renders, so they are compared with this and not with the state.
  const live = useRef({ uris, page: 0, width, hasScrolled: false });

  useLayoutEffect(() => {
    const { current } = live;
    if (current.uris !== uris) current.page = 0;
    if (current.hasScrolled) listRef.current?.scrollTo({ x: current.page * width, animated: false });
    live.current = { uris, page: current.page, width, hasScrolled: current.page > 0 };
  }, [uris, width]);

  const clampPage = (index: number) => Math.min(Math.max(index, 0), uris.length - 1);

  const showPage = (index: number) => {
    live.current.page = index;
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
