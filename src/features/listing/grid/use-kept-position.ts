import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Rows that arrive above the first one must show. Above one that is read they move nothing. */
const ANCHOR = { atTop: { disabled: true }, below: undefined };

/** The key of the item being read. The component that draws the lists holds it, so it outlives each of them. */
export type ReadPosition = { value: string | undefined };

export function useReadPosition(): ReadPosition {
  const [position] = useState<ReadPosition>(() => ({ value: undefined }));
  return position;
}

/** The first row that stands in view with at least its lower half. */
function findReadRow<Row>(list: FlashListRef<Row>): number {
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const isHalfGone = (index: number) => {
    const layout = list.getLayout(index);
    return layout !== undefined && offset > layout.y + layout.height / 2;
  };
  let row = list.getFirstVisibleIndex();
  while (isHalfGone(row)) row++;
  return row;
}

/**
 * For a list that another one replaces when the window changes: the new one starts at what was being read. Spread
 * this onto both. `getKeys` names the items of a row, and none for a row that the other list may lack.
 */
export function useKeptPosition<Row>(
  position: ReadPosition,
  rows: readonly Row[],
  getKeys: (row: Row) => readonly string[],
) {
  const ref = useRef<FlashListRef<Row>>(null);
  const [startRow] = useState(() => {
    const key = position.value;
    return key === undefined ? -1 : rows.findIndex((row) => getKeys(row).includes(key));
  });

  // The list first scrolls by estimated heights, so it has to scroll again once the rows have been measured.
  const [isPlaced, setIsPlaced] = useState(startRow <= 0);
  function onLoad() {
    if (isPlaced) return;
    void ref.current?.scrollToIndex({ index: startRow, animated: false }).then(() => setIsPlaced(true));
  }

  function onScroll() {
    const list = ref.current;
    if (!list || !isPlaced) return;
    const readIndex = findReadRow(list);
    // Up to two rows without a key can stand together.
    const nearRows = rows
      .slice(readIndex, readIndex + 3)
      .map((row, index) => ({ keys: getKeys(row), y: list.getLayout(readIndex + index)?.y }));
    const readRow = nearRows.find(({ keys }) => keys.length > 0);
    if (!readRow) return;
    // Of items side by side, each may stay the position. If the first took over, it would move up with each new window.
    const isBeside = nearRows.some(({ keys, y }) => y === readRow.y && keys.includes(position.value ?? ''));
    if (!isBeside) position.value = readRow.keys[0];
  }

  return { ref, onLoad, onScroll, initialScrollIndex: startRow > 0 ? startRow : undefined };
}

/** `useKeptPosition` for a list that gets new rows at its top. */
export function useKeptPositionBelowNews<Row>(...list: Parameters<typeof useKeptPosition<Row>>) {
  const keptPosition = useKeptPosition(...list);
  const [isAtTop, setIsAtTop] = useState(keptPosition.initialScrollIndex === undefined);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    keptPosition.onScroll();
    setIsAtTop(nativeEvent.contentOffset.y <= 0);
  }

  return {
    ...keptPosition,
    onScroll,
    maintainVisibleContentPosition: isAtTop ? ANCHOR.atTop : ANCHOR.below,
  };
}
