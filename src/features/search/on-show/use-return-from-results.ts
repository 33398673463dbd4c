import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import type { SearchRecord } from '@/navigation';
import { useActiveSearch } from '@/state/active-search';
import { restoreFilters, selectFilters } from '@/state/search';
import { store } from '@/state/store';
import { useLatest } from '@/utils/hooks';

import { getSearchOnShow, returnToSearch } from './use-search-on-show';

const getSearchMade = () => ({
  filters: selectFilters(store.getState()),
  place: useActiveSearch.getState().search ?? {},
});

/**
 * For the screens where a search is made. When the user comes back from results, `takeOver` gets the search that those
 * showed last, which need not be the one that was started here. Those of an alert have nothing to do with it, and the
 * place and filters are put back as they were.
 */
export function useReturnFromResults(takeOver: (search: SearchRecord) => void): void {
  const known = useRef(getSearchOnShow());
  const left = useRef(getSearchMade());
  const latestTakeOver = useLatest(takeOver);

  useFocusEffect(
    useCallback(() => {
      const shown = getSearchOnShow();
      const isAfterResults = shown !== undefined && shown !== known.current;
      if (isAfterResults && shown.isFromAlert) {
        store.dispatch(restoreFilters(left.current.filters));
        useActiveSearch.getState().setSearch(left.current.place);
        // As if there had been no alert. The screens below were left for this one, and keep what was chosen here.
        returnToSearch(known.current);
      } else if (isAfterResults) {
        known.current = shown;
        latestTakeOver.current(shown);
      }
      return () => {
        left.current = getSearchMade();
      };
    }, [latestTakeOver]),
  );
}
