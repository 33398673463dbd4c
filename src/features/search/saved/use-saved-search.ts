import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';

import { transformToStoredSavedSearches } from '@/features/search/labels';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { useSignInState } from '@/services/current-user';
import type { SearchParamsFilters } from '@/state/search-filters';

import { findSavedSearchId } from './find-saved-search';
import { useSavedSearchNotes } from './saved-search-notes';

/** The saved search that these filters are, if any. Its id can be known before the server has listed it. */
export function useSavedSearch(filters: SearchParamsFilters) {
  const signInState = useSignInState();
  const notes = useSavedSearchNotes();
  const { data, loading, refetch } = useQuery(GET_SAVED_SEARCHES, { skip: signInState !== 'in' });
  const listed = useMemo(() => data && transformToStoredSavedSearches(data), [data]);

  const id = useMemo(() => findSavedSearchId(filters, listed, notes), [filters, listed, notes]);
  return {
    savedSearchId: (signInState !== 'out' && id) || null,
    savedSearch: listed?.find((search) => search.id === id),
    /** The user may have saved it, and the server hasn't said so yet. */
    isListMissing: signInState === 'in' && !listed,
    loading,
    refetch,
  };
}
