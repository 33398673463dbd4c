import { useEffectEvent, useLayoutEffect, useState } from 'react';

import type { ReadPosition } from '@/features/listing/grid';
import { useIsOnShow } from '@/utils/hooks';

/**
 * The ids to show of a list from which a press removes one. That one leaves, unless it stands in a row above the one
 * being read, or the list would jump. Whether it still does is asked again after each change, and as the screen is left
 * or comes back.
 */
export function useDelayedRemoval(ids: readonly string[], reading: ReadPosition, columns: number) {
  const isOnShow = useIsOnShow();
  const [shown, setShown] = useState(ids);
  const isRemainder = shown.filter((id) => ids.includes(id)).join() === ids.join();
  if (!isRemainder) setShown(ids);

  const closeUp = useEffectEvent(() => {
    const readId = reading.value ?? '';
    // Nothing read yet counts as the top of the list.
    const readIndex = Math.max(shown.indexOf(readId), 0);
    const rowStart = readIndex - (readIndex % columns);
    const remaining = shown.filter((id, index) => index < rowStart || ids.includes(id));
    if (rowStart > 0 && !remaining.includes(readId)) reading.value = remaining[rowStart] ?? remaining.at(-1);
    setShown(ids.length > 0 ? remaining : ids);
  });
  useLayoutEffect(() => closeUp(), [isOnShow, ids]);

  return shown;
}
