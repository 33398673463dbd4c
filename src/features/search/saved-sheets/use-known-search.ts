import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';

import { transformToStoredSavedSearches } from '@/features/search/labels';
import type { SaveSearchPayload } from '@/features/search/saved';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { useSignInState } from '@/services/current-user';

import { findAlike } from './find-alike';

/** The saved search that the sheet begins with. Another device may have changed it, so the list is asked for again. */
export function useKnownSearch({ filters, editSearch }: SaveSearchPayload) {
  const signInState = useSignInState();
  const { data, previousData, loading, refetch } = useQuery(GET_SAVED_SEARCHES, {
    fetchPolicy: 'cache-and-network',
    skip: signInState !== 'in',
  });
  const listed = data ?? previousData;
  const searches = useMemo(() => listed && transformToStoredSavedSearches(listed), [listed]);
  const known = useMemo(() => {
    if (!searches) return editSearch;
    return editSearch ? searches.find(({ id }) => id === editSearch.id) : findAlike(filters, searches);
  }, [searches, editSearch, filters]);

  return {
    known,
    /** Deleted on another device, or the list is another user's. */
    isGone: Boolean(editSearch && !known),
    /** The user may have saved it, and the server hasn't said so yet. */
    isListMissing: signInState === 'in' && !listed && !editSearch,
    loading,
    refetch,
  };
}
