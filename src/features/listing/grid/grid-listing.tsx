import type { FlashListProps, ListRenderItem, ViewToken } from '@shopify/flash-list';
import { useCallback, useMemo, type ComponentType } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { RowItem } from '@/design-system/pressable';
import { RecyclingList } from '@/design-system/recycling-list';

import { getRowItems, groupIntoRows, type GridRow } from './group-into-rows';
import { useColumnCount } from './use-column-count';
import { useKeptPositionBelowNews, useReadPosition, type ReadPosition } from './use-kept-position';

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
    /** Where another list of the same items takes turns with this one. */
    position?: ReadPosition;
  };

const getRowType = ({ type }: GridRow<unknown>) => type;

function toItemTokens<Item>(tokens: ViewToken<GridRow<Item>>[]): ViewToken<Item>[] {
  // A row that has left the data by the time it is reported comes without an item.
  return tokens.flatMap((token) =>
    token.item ? getRowItems(token.item).map((entry) => ({ ...token, ...entry })) : [],
  );
}

/** A recycling list in one, two or three columns. Its callbacks see items and their positions, never rows. */
export function GridListing<Item>(props: GridListingProps<Item>) {
  const columnCount = useColumnCount();
  const position = useReadPosition();
  // With other columns the grid is drawn anew.
  return <Grid key={columnCount} position={position} {...props} columnCount={columnCount} />;
}

type GridProps<Item> = GridListingProps<Item> & { columnCount: number; position: ReadPosition };

function Grid<Item>({
  data,
  renderItem,
  keyExtractor,
  isFullWidth,
  ItemSeparatorComponent: Separator,
  onViewableItemsChanged,
  columnCount,
  position,
  ...listProps
}: GridProps<Item>) {
  const rows = useMemo(
    () => groupIntoRows(data ?? [], columnCount, isFullWidth),
    [data, columnCount, isFullWidth],
  );

  const getKey = useCallback(
    ({ item, index }: { item: Item; index: number }) => keyExtractor?.(item, index) ?? String(index),
    [keyExtractor],
  );
  const renderRow = useCallback<ListRenderItem<GridRow<Item>>>(
    ({ item: row, ...info }) => {
      const entries = getRowItems(row);
      return (
        <View style={styles.row}>
          {Array.from({ length: row.type === 'full' ? 1 : columnCount }, (_, column) => {
            const entry = entries[column];
            return (
              <View key={column} style={styles.cell}>
                {entry && <RowItem id={getKey(entry)}>{renderItem?.({ ...info, ...entry })}</RowItem>}
              </View>
            );
          })}
        </View>
      );
    },
    [columnCount, getKey, renderItem],
  );

  const getKeys = useCallback((row: GridRow<Item>) => getRowItems(row).map(getKey), [getKey]);
  const getRowKey = useCallback((row: GridRow<Item>) => getKeys(row).join('|'), [getKeys]);
  // Rows of full width don't count: with another number of columns there may be none, or other ones.
  const keptPosition = useKeptPositionBelowNews(position, rows, (row) =>
    row.type === 'full' ? [] : getKeys(row),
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
    <RecyclingList
      {...listProps}
      {...keptPosition}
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
