import { useLayoutEffect, useRef, useState } from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';

import { useKeptBox } from '@/utils/hooks';

/**
 * The page on show. A recycled carousel gets other photos, and starts again at the first. With a name, other URLs are
 * the same photos in another size, which a turned device asks for.
 */
export function usePaging(uris: readonly string[], onSwipe?: (page: number) => void, keptAs?: string) {
  const photos = keptAs ?? uris;
  const clampPage = (index: number) => Math.max(Math.min(index, uris.length - 1), 0);
  const listRef = useRef<ScrollView>(null);
  const keptPage = useKeptBox(keptAs, 0);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [state, setState] = useState({ photos, page: keptPage.value, isAwake: keptPage.value > 0 });
  const { page, isAwake } =
    state.photos === photos ? { ...state, page: clampPage(state.page) } : { page: 0, isAwake: false };
  if (state.photos !== photos) setState({ photos, page: 0, isAwake: false });

  // Scroll events come faster than renders, so they are compared with this and not with the state.
  const live = useRef({ photos, page, width, hasScrolled: page > 0 });

  useLayoutEffect(() => {
    const { current } = live;
    if (current.photos !== photos) keptPage.value = current.page = 0;
    if (current.hasScrolled) listRef.current?.scrollTo({ x: current.page * width, animated: false });
    live.current = { photos, page: current.page, width, hasScrolled: current.page > 0 };
  }, [photos, width, keptPage]);

  const showPage = (index: number) => {
    keptPage.value = live.current.page = index;
    setState({ photos, page: index, isAwake: true });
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
      if (live.current.photos !== photos) return;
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
