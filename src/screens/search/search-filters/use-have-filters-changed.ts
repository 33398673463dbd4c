import { useEffect, useRef } from 'react';

import type { SearchFiltersRouteParams } from '@/navigation';
import { allFiltersSelector } from '@/state/search';
import { useAppStore } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

/** Whether any filter has changed since the screen got this search, even if it was changed back. Redraws nothing. */
export function useHaveFiltersChanged(route: SearchFiltersRouteParams) {
  const store = useAppStore();
  const haveChanged = useRef(false);

  useEffect(() => {
    haveChanged.current = false;
    const first = allFiltersSelector(store.getState());
    return store.subscribe(() => {
      haveChanged.current ||= !isDeepEqual(allFiltersSelector(store.getState()), first);
    });
  }, [store, route]);

  return haveChanged;
}
