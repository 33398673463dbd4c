import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

const ROOM_ABOVE = 35;

/** Both platforms have this method; React Native's types leave it out. */
type WithContent = ScrollView & { getInnerViewRef(): View | null };

/** Scrolls the target to just below what covers the top `coveredHeight` points of the container. */
export function scrollToRef(
  containerRef: RefObject<ScrollView | null>,
  targetRef: RefObject<View | null>,
  coveredHeight = 0,
) {
  const container = containerRef.current as WithContent | null;
  const content = container?.getInnerViewRef();
  if (!container || !content) return;

  // Against the content and not the window, so that it does not matter how far the page has scrolled.
  targetRef.current?.measureLayout(content, (_x, y) =>
    container.scrollTo({ y: Math.max(y - coveredHeight - ROOM_ABOVE, 0), animated: true }),
  );
}
