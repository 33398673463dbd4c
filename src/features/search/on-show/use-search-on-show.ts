import { useQuery } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { GET_SAVED_SEARCHES } from '@/graphql';
import type { SearchRecord } from '@/navigation';
import { useActiveSearch } from '@/state/active-search';
import { selectSavedSearchId, setSavedSearchId } from '@/state/search';
import { store } from '@/state/store';

const last: { shown?: SearchRecord } = {};

/** The search of the results or the map that had the focus last. */
export const getSearchOnShow = () => last.shown;

/** Null once the saved search has been deleted, wherever that was done, or belongs to another user. */
function useExistingId(savedSearchId: string | undefined): string | null {
  const { data } = useQuery(GET_SAVED_SEARCHES, { skip: !savedSearchId });
  const exists = data?.user.savedSearches?.some(({ id }) => id === savedSearchId);
  return (exists && savedSearchId) || null;
}

/**
 * For the screens that show a search, each its own: whatever needs to know the one on show follows the focus
 * from here. Gives the id of the saved search that it is, if any.
 */
export function useSearchOnShow(search: SearchRecord): string | null {
  const savedSearchId = useExistingId(search.savedSearchId);
  const { geoLabel } = search.geoSuggestion;

  const mirrorSavedId = useCallback(() => {
    if (selectSavedSearchId(store.getState()) !== savedSearchId)
      store.dispatch(setSavedSearchId(savedSearchId));
  }, [savedSearchId]);
  useFocusEffect(mirrorSavedId);
  useFocusEffect(useCallback(() => void (last.shown = search), [search]));
  useFocusEffect(
    useCallback(() => {
      if (geoLabel) useActiveSearch.getState().setSearch({ geoLabel });
    }, [geoLabel]),
  );
  // The saved search can be deleted while another screen has the focus.
  useEffect(() => {
    if (last.shown === search) mirrorSavedId();
  }, [search, mirrorSavedId]);

  return savedSearchId;
}
