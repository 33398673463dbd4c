import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { useCallback, type Ref } from 'react';

import { RowItem } from '@/design-system/pressable';

type Props<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

/** FlashList, with rows that can be pressed: what one item's button is still doing holds up no other item's. */
export function RecyclingList<Item>({ renderItem, keyExtractor, ...props }: Props<Item>) {
  const renderRow = useCallback<ListRenderItem<Item>>(
    (info) => (
      <RowItem id={keyExtractor?.(info.item, info.index) ?? String(info.index)}>{renderItem?.(info)}</RowItem>
    ),
    [keyExtractor, renderItem],
  );
  return <FlashList {...props} keyExtractor={keyExtractor} renderItem={renderRow} />;
}
