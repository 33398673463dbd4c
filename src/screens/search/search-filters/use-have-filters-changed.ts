import { useEffect, useRef } from 'react';

import { allFiltersSelector } from '@/state/search';
import { useAppStore } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

/** Whether any filter has changed since the screen opened, even if it was changed back. Redraws nothing. */
export function useHaveFiltersChanged() {
  const store = useAppStore();
  const haveChanged = useRef(false);

  useEffect(() => {
    const first = allFiltersSelector(store.getState());
    return store.subscribe(() => {
      haveChanged.current ||= !isDeepEqual(allFiltersSelector(store.getState()), first);
    });
  }, [store]);

  return haveChanged;
}
