import { useMemo, useState } from 'react';

/**
 * The items to show of a list from which a press removes one, and a function that takes away those that are removed. Any
 * other change of the list shows at once.
 *
 * `reading` names the item being read. The list would jump if one in a row above it left.
 */
export function useDelayedRemoval<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string,
  reading: { value: string | undefined },
  columns = 1,
): [shown: readonly Item[], closeUp: () => void] {
  const latest = useMemo(() => new Map(items.map((item) => [getKey(item), item])), [items, getKey]);
  const [kept, setKept] = useState(items);
  const keptKeys = kept.map(getKey);
  const isRemainder = keptKeys.filter((key) => latest.has(key)).join() === items.map(getKey).join();
  if (!isRemainder) setKept(items);
  const hasLost = kept.length > items.length;

  function closeUp() {
    const readKey = reading.value ?? '';
    const read = keptKeys.indexOf(readKey);
    const above = read - (read % columns);
    const left = kept.filter((item, index) => index < above || latest.has(getKey(item)));
    const next = left[above] ?? left.at(-1);
    if (above > 0 && next && !latest.has(readKey)) reading.value = getKey(next);
    setKept(items.length > 0 ? left : items);
  }

  const shown = useMemo(
    () => (hasLost ? kept.map((item) => latest.get(getKey(item)) ?? item) : items),
    [hasLost, kept, items, latest, getKey],
  );
  return [shown, closeUp];
}
