import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItem,
  type ViewToken,
} from '@shopify/flash-list';
import { useCallback, useMemo, useRef, useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useKeptBox } from '@/utils/hooks';

import { getRowItems, groupIntoRows, type GridRow } from './group-into-rows';
import { useColumnCount } from './use-column-count';

type ItemProp = 'data' | 'renderItem' | 'keyExtractor' | 'onViewableItemsChanged';
type ViewabilityChange<Item> = { viewableItems: ViewToken<Item>[]; changed: ViewToken<Item>[] };

type GridListingProps<Item> = Pick<FlashListProps<Item>, ItemProp> &
  Omit<
    FlashListProps<GridRow<Item>>,
    ItemProp | 'ItemSeparatorComponent' | 'getItemType' | 'numColumns' | 'initialScrollIndex' | 'onScroll'
  > & {
    isFullWidth?: (item: Item) => boolean;
    /** Drawn between rows; `leadingItem` is the last item of the row above. */
    ItemSeparatorComponent?: ComponentType<{ highlighted: boolean; leadingItem?: Item }>;
  };

const getRowType = ({ type }: GridRow<unknown>) => type;
const getFirstIndex = (row: GridRow<unknown>) => getRowItems(row)[0]?.index ?? 0;

/** The first row that stands in view with at least its lower half. */
function findReadRow<Row>(list: FlashListRef<Row>): number {
  const first = list.getFirstVisibleIndex();
  const layout = list.getLayout(first);
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  return layout && offset > layout.y + layout.height / 2 ? first + 1 : first;
}

function toItemTokens<Item>(tokens: ViewToken<GridRow<Item>>[]): ViewToken<Item>[] {
  // A row that has left the data by the time it is reported comes without an item.
  return tokens.flatMap((token) =>
    token.item ? getRowItems(token.item).map((entry) => ({ ...token, ...entry })) : [],
  );
}

/** A recycling list in one, two or three columns. Its callbacks see items and their positions, never rows. */
export function GridListing<Item>(props: GridListingProps<Item>) {
  const columnCount = useColumnCount();
  const place = useKeptBox(undefined, 0);
  return <Grid key={columnCount} {...props} columnCount={columnCount} place={place} />;
}

type GridProps<Item> = GridListingProps<Item> & {
  columnCount: number;
  /** An item of the row being read. With other columns the grid is drawn anew, and starts there. */
  place: { value: number };
};

function Grid<Item>({
  data,
  renderItem,
  keyExtractor,
  isFullWidth,
  ItemSeparatorComponent: Separator,
  onViewableItemsChanged,
  columnCount,
  place,
  ...listProps
}: GridProps<Item>) {
  const list = useRef<FlashListRef<GridRow<Item>>>(null);
  const rows = useMemo(
    () => groupIntoRows(data ?? [], columnCount, isFullWidth),
    [data, columnCount, isFullWidth],
  );

  const [startRow] = useState(() => rows.findLastIndex((row) => getFirstIndex(row) <= place.value));

  const notePlace = () => {
    const row = list.current && rows[findReadRow(list.current)];
    const isHeld = !row || getRowItems(row).some(({ index }) => index === place.value);
    if (!isHeld) place.value = getFirstIndex(row);
  };

  const renderRow = useCallback<ListRenderItem<GridRow<Item>>>(
    ({ item: row, ...info }) => {
      const entries = getRowItems(row);
      return (
        <View style={styles.row}>
          {Array.from({ length: row.type === 'full' ? 1 : columnCount }, (_, column) => {
            const entry = entries[column];
            return (
              <View key={column} style={styles.cell}>
                {entry && renderItem?.({ ...info, ...entry })}
              </View>
            );
          })}
        </View>
      );
    },
    [columnCount, renderItem],
  );

  const getRowKey = useCallback(
    (row: GridRow<Item>, position: number) =>
      keyExtractor
        ? getRowItems(row)
            .map(({ item, index }) => keyExtractor(item, index))
            .join('|')
        : String(position),
    [keyExtractor],
  );

  const RowSeparator = useMemo(
    () =>
      Separator &&
      function RowSeparator({ leadingItem: row }: { leadingItem?: GridRow<Item> }) {
        return <Separator highlighted={false} leadingItem={row && getRowItems(row).at(-1)?.item} />;
      },
    [Separator],
  );

  const reportItems = useMemo(
    () =>
      onViewableItemsChanged &&
      (({ viewableItems, changed }: ViewabilityChange<GridRow<Item>>) =>
        onViewableItemsChanged({
          viewableItems: toItemTokens(viewableItems),
          changed: toItemTokens(changed),
        })),
    [onViewableItemsChanged],
  );

  return (
    <FlashList
      {...listProps}
      ref={list}
      initialScrollIndex={startRow > 0 ? startRow : undefined}
      onScroll={notePlace}
      data={rows}
      renderItem={renderRow}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      ItemSeparatorComponent={RowSeparator}
      onViewableItemsChanged={reportItems}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row' },
  cell: { flex: 1, margin: theme.space.S200 },
}));
