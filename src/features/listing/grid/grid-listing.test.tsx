import { FlashList } from '@shopify/flash-list';
import { render, screen } from '@testing-library/react-native';

import { Text } from '@/design-system/text';

import { GridListing } from './grid-listing';
import { getRowItems, groupIntoRows } from './group-into-rows';

jest.mock('./use-column-count', () => ({ useColumnCount: () => 2 }));

const isFullWidth = (item: string) => item === 'F';

test.each([
  ['abcdefg', 3, 'abc def g'],
  ['abFcd', 2, 'ab F cd'],
  ['aFb', 2, 'a F b'],
  ['ab', 1, 'a b'],
  ['', 2, ''],
])('lays %j out in %d columns as %j', (items, columnCount, expected) => {
  const rows = groupIntoRows([...items], columnCount, isFullWidth).map(getRowItems);
  expect(rows.map((row) => row.map(({ item }) => item).join('')).join(' ')).toBe(expected);
  expect(rows.flat().map(({ index }) => index)).toEqual([...items].map((_, index) => index));
});

test('shows its caller items and their positions, never rows', () => {
  jest.useFakeTimers();
  const onViewableItemsChanged = jest.fn();
  render(
    <GridListing
      data={[...'aFbcd']}
      isFullWidth={isFullWidth}
      renderItem={({ item, index }) => <Text>{`${item}${index}`}</Text>}
      ItemSeparatorComponent={({ leadingItem }) => <Text>{`after ${leadingItem}`}</Text>}
      onViewableItemsChanged={onViewableItemsChanged}
    />,
  );
  ['a0', 'F1', 'b2', 'c3', 'd4', 'after c'].forEach((text) =>
    expect(screen.getByText(text)).toBeOnTheScreen(),
  );

  const { props } = screen.UNSAFE_getByType(FlashList);
  const token = { item: props.data[2], index: 2, isViewable: true };
  props.onViewableItemsChanged({ viewableItems: [token], changed: [] });
  expect(onViewableItemsChanged.mock.lastCall[0].viewableItems).toEqual([
    { item: 'b', index: 2, isViewable: true },
    { item: 'c', index: 3, isViewable: true },
  ]);
});
