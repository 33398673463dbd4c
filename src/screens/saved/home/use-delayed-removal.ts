import { useEffect, useEffectEvent, useMemo, useState } from 'react';

/** In milliseconds. Far longer than the user takes from one heart to the next, or the list would move as they press. */
const STAY = 10_000;

/** Whether `keys` are what is left of `before`, in the same order. */
function isRemainder(keys: readonly string[], before: readonly string[]): boolean {
  let found = 0;
  before.forEach((key) => {
    if (key === keys[found]) found += 1;
  });
  return found === keys.length;
}

/**
 * The items to show of a list from which a press removes one. That stays for a while after the last was removed, so that
 * those below it keep their places under the finger. Any other change of the list shows at once.
 *
 * `reading` names the item being read. The list would jump if one above it left.
 */
export function useDelayedRemoval<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string,
  reading: { readonly value: string | undefined },
): readonly Item[] {
  const latest = useMemo(() => new Map(items.map((item) => [getKey(item), item])), [items, getKey]);
  const [kept, setKept] = useState(items);
  const keptKeys = kept.map(getKey);
  const keys = [...latest.keys()];
  const isSame = keys.length === keptKeys.length && isRemainder(keys, keptKeys);
  const hasLost = !isSame && isRemainder(keys, keptKeys);
  if (!isSame && !hasLost) setKept(items);

  const closeUp = useEffectEvent(() => {
    const firstRemoved = keptKeys.findIndex((key) => !latest.has(key));
    const isReadBelow = keptKeys.findIndex((key) => key === reading.value) > firstRemoved;
    if (!isReadBelow || items.length === 0) setKept(items);
  });
  const remaining = keys.join();
  useEffect(() => {
    if (!hasLost) return;
    const timer = setInterval(closeUp, STAY);
    return () => clearInterval(timer);
  }, [hasLost, remaining]);

  return useMemo(
    () => (hasLost ? kept.map((item) => latest.get(getKey(item)) ?? item) : items),
    [hasLost, kept, items, latest, getKey],
  );
}
