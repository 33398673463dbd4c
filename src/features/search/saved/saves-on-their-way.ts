import { useSyncExternalStore } from 'react';

import type { SearchParamsFilters } from '@/state/search-filters';
import { createListeners } from '@/utils/listeners';

import { toComparable } from './format-filters';

/** The filters of each search that is being saved. Its sheet may be closed by then. */
const onTheirWay = new Set<string>();
const listeners = createListeners();

/** Until the save has ended, the same search can't be saved again. */
export function useIsBeingSaved(filters: SearchParamsFilters): boolean {
  return useSyncExternalStore(listeners.subscribe, () => onTheirWay.has(toComparable(filters)));
}

export async function noteSave(filters: SearchParamsFilters, save: Promise<void>): Promise<void> {
  const search = toComparable(filters);
  onTheirWay.add(search);
  listeners.notify();
  await save.finally(() => {
    onTheirWay.delete(search);
    listeners.notify();
  });
}
