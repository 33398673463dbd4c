import type { ViewToken } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';

import { trackFeedImpressionsEvent, trackSmartTagImpression } from './feed-analytics';
import type { FeedItem } from './feed-item';

const VIEWABILITY = { viewAreaCoveragePercentThreshold: 50, minimumViewTime: 1000 };

function report(rows: readonly FeedItem[], positions: readonly number[]) {
  for (const position of positions) {
    const row = rows[position];
    if (row?.type === 'listing') trackFeedImpressionsEvent(row, position);
    else if (row) trackSmartTagImpression(row.tagName);
  }
}

/**
 * Gives the list's props for reporting what has been seen. FlashList goes by positions, and says nothing when
 * other rows come to stand in the same ones; its `recomputeViewableItems` throws once the list has shrunk.
 */
export function useImpressions(rows: readonly FeedItem[], isShown: boolean) {
  const positions = useRef<number[]>([]);
  const rowsShownLongEnough = useRef<readonly FeedItem[]>([]);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      rowsShownLongEnough.current = rows;
      report(rows, positions.current);
    }, VIEWABILITY.minimumViewTime);

    return () => {
      clearTimeout(timer);
      rowsShownLongEnough.current = [];
    };
  }, [rows, isShown]);

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<FeedItem>[] }) => {
      positions.current = viewableItems.flatMap(({ index }) => index ?? []);
      report(rowsShownLongEnough.current, positions.current);
    },
    [],
  );

  return { viewabilityConfig: VIEWABILITY, onViewableItemsChanged };
}
