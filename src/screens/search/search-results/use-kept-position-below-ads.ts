import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

import { useKeptPosition, type ReadPosition } from '@/features/listing/grid';
import { useLatest } from '@/utils/hooks';

import { getRowKey, isInjectedRow, type SearchResultsListItem } from './result-rows';

/** A list that has not scrolled for this long is being read. Until then a correction would end its fling. */
const AT_REST_MS = 150;

// An ad is no position to keep: the tablet's list, which may take over, has none.
const getKeys = (row: SearchResultsListItem) => (isInjectedRow(row) ? [] : [getRowKey(row)]);

/**
 * FlashList holds its first visible row in place. When that is an ad or the carousel, half scrolled away,
 * a late answer would move the home below it, which is the one being read. This holds that home instead.
 */
export function useKeptPositionBelowAds(rows: readonly SearchResultsListItem[], readPosition: ReadPosition) {
  const keptPosition = useKeptPosition(readPosition, rows, getKeys);
  const { ref } = keptPosition;
  const latestRows = useLatest(rows);
  const homeBeingRead = useRef<{ listingId: string; y: number; offset: number }>(undefined);
  const scrolledAt = useRef(0);

  function rememberHome(list: FlashListRef<SearchResultsListItem>, offset: number) {
    const first = list.getFirstVisibleIndex();
    const [top, home] = latestRows.current.slice(first, first + 2);
    const y = top && isInjectedRow(top) ? list.getLayout(first + 1)?.y : undefined;
    homeBeingRead.current = home && y !== undefined ? { listingId: home.listingId, y, offset } : undefined;
  }

  function onScroll() {
    keptPosition.onScroll();
    scrolledAt.current = performance.now();
    if (ref.current) rememberHome(ref.current, ref.current.getAbsoluteLastScrollOffset());
  }

  function onCommitLayoutEffect() {
    const list = ref.current;
    const home = homeBeingRead.current;
    if (!list || !home) return;

    const index = rows.findIndex(({ listingId }) => listingId === home.listingId);
    const y = index < 0 ? undefined : list.getLayout(index)?.y;
    if (y === undefined || y === home.y) return;

    const isAtRest = performance.now() - scrolledAt.current > AT_REST_MS;
    const offset = isAtRest ? home.offset + y - home.y : home.offset;
    homeBeingRead.current = { ...home, y, offset };
    if (isAtRest) list.scrollToOffset({ offset, animated: false });
  }

  return { ...keptPosition, onScroll, onCommitLayoutEffect };
}
