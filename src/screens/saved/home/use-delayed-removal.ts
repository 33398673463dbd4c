import { useMemo, useState } from 'react';

/** Whether `keys` are what is left of `before`, in the same order. */
function isRemainder(keys: readonly string[], before: readonly string[]): boolean {
  let found = 0;
  before.forEach((key) => {
    if (key === keys[found]) found += 1;
  });
  return found === keys.length;
}

/**
 * The items to show of a list from which a press removes one, and a function that takes away those that are removed.
 * Until then they stay, so that those below keep their places under the finger. Any other change of the list shows at
 * once.
 *
 * `reading` names the item being read. The list would jump if one above it left.
 */
export function useDelayedRemoval<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string,
  reading: { readonly value: string | undefined },
): [shown: readonly Item[], closeUp: () => void] {
  const latest = useMemo(() => new Map(items.map((item) => [getKey(item), item])), [items, getKey]);
  const [kept, setKept] = useState(items);
  const keptKeys = kept.map(getKey);
  const keys = [...latest.keys()];
  const isSame = keys.length === keptKeys.length && isRemainder(keys, keptKeys);
  const hasLost = !isSame && isRemainder(keys, keptKeys);
  if (!isSame && !hasLost) setKept(items);

  function closeUp() {
    const firstRemoved = keptKeys.findIndex((key) => !latest.has(key));
    const isReadBelow = keptKeys.findIndex((key) => key === reading.value) > firstRemoved;
    if (!isReadBelow || items.length === 0) setKept(items);
  }

  const shown = useMemo(
    () => (hasLost ? kept.map((item) => latest.get(getKey(item)) ?? item) : items),
    [hasLost, kept, items, latest, getKey],
  );
  return [shown, closeUp];
}
