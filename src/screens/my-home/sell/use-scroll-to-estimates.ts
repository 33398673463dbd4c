import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { TabScrollViewRef } from '@/design-system/collapsible-tabs';
import { useLatest } from '@/utils/hooks';

const ESTIMATES_SCROLL_PADDING = 16;
/** The tab slides in first. */
const SCROLL_DELAY_MS = 500;

/** Scrolls to the estimate history for each new trigger above 0. */
export function useScrollToEstimates(scrollTrigger: number, onScrollConsumed: () => void) {
  const scrollView = useRef<TabScrollViewRef>(null);
  const offset = useRef(0);
  const latestOnConsumed = useLatest(onScrollConsumed);

  useEffect(() => {
    if (scrollTrigger === 0) return;
    const timer = setTimeout(() => {
      if (offset.current === 0) return;
      scrollView.current?.scrollToContent(offset.current - ESTIMATES_SCROLL_PADDING);
      latestOnConsumed.current();
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [latestOnConsumed, scrollTrigger]);

  // A browser reports a new size but not a new position, so it is the block above that is measured.
  function onLayoutAbove({ nativeEvent: { layout } }: LayoutChangeEvent) {
    offset.current = layout.y + layout.height;
  }

  return { scrollView, onLayoutAbove };
}
