import { useMemo, useState } from 'react';

import { useAtRest } from './use-at-rest';

/** Whether `items` are what is left of `before`, in the same order. */
function isRemainder(keys: readonly string[], before: readonly string[]): boolean {
  let found = 0;
  before.forEach((key) => {
    if (key === keys[found]) found += 1;
  });
  return found === keys.length;
}

/**
 * For a list from which a press takes something out. That keeps its place until the list is at rest: whoever removes
 * several things one after the other finds each where it stood, and nobody removes what has only just come there.
 * Anything else that changes the list shows at once. `layout` is for the `StillArea` around the list.
 *
 * `reading` names what is being read in a long list, which would jump away if a gap closed above it.
 */
export function useSettledList<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string,
  reading?: { readonly value: string | undefined },
) {
  const latest = useMemo(() => new Map(items.map((item) => [getKey(item), item])), [items, getKey]);
  const [held, setHeld] = useState(items);
  const heldKeys = held.map(getKey);
  const keys = [...latest.keys()];
  const isSame = keys.length === heldKeys.length && isRemainder(keys, heldKeys);
  const hasLost = !isSame && isRemainder(keys, heldKeys);
  if (!isSame && !hasLost) setHeld(items);

  useAtRest(hasLost && `left: ${keys.join()}`, () => {
    const firstGap = heldKeys.findIndex((key) => !latest.has(key));
    const isReadBelow = heldKeys.findIndex((key) => key === reading?.value) > firstGap;
    if (!isReadBelow || items.length === 0) setHeld(items);
  });

  const shown = useMemo(
    () => (hasLost ? held.map((item) => latest.get(getKey(item)) ?? item) : items),
    [hasLost, held, items, latest, getKey],
  );
  return { shown, layout: heldKeys.join(), isLeaving: (item: Item) => !latest.has(getKey(item)) };
}
