import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import type { SearchRecord } from '@/navigation';
import { useActiveSearch } from '@/state/active-search';
import { selectSavedSearchId, setSavedSearchId } from '@/state/search';
import { store } from '@/state/store';

import { useListedId } from './use-listed-id';

const last: { shown?: SearchRecord } = {};

/** The search of the results or the map that had the focus last. */
export const getSearchOnShow = () => last.shown;

/** For a way back that skips what was shown since. */
export function returnToSearch(search: SearchRecord | undefined): void {
  last.shown = search;
  store.dispatch(setSavedSearchId(search?.savedSearchId ?? null));
}

/**
 * Every screen that shows a search calls this. While the screen has the focus, the rest of the app takes its search for
 * the one on show. Returns the id of the saved search that it is, if any.
 */
export function useSearchOnShow(search: SearchRecord): string | null {
  const savedSearchId = useListedId(search.savedSearchId);
  const { geoLabel } = search.geoSuggestion;

  const mirrorSavedId = useCallback(() => {
    if (selectSavedSearchId(store.getState()) !== savedSearchId)
      store.dispatch(setSavedSearchId(savedSearchId));
  }, [savedSearchId]);
  useFocusEffect(mirrorSavedId);
  useFocusEffect(
    useCallback(() => {
      last.shown = search;
    }, [search]),
  );
  useFocusEffect(
    useCallback(() => {
      if (geoLabel) useActiveSearch.getState().setSearch({ geoLabel });
    }, [geoLabel]),
  );
  // The saved search can be deleted while another screen has the focus, which makes another record of the same search.
  useEffect(() => {
    if (last.shown?.key === search.key) mirrorSavedId();
  }, [search, mirrorSavedId]);

  return savedSearchId;
}
