import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';

import { transformToStoredSavedSearches } from '@/features/search/labels';
import { GET_SAVED_SEARCHES } from '@/graphql';

export type SavedSearches = ReturnType<typeof useSavedSearches>;

/** The home's one watch on the saved searches. The list keeps its identity: a new one reloads the feed. */
export function useSavedSearches() {
  const { data, loading, error, refetch } = useQuery(GET_SAVED_SEARCHES, {
    fetchPolicy: 'cache-and-network',
  });
  const list = useMemo(() => data && transformToStoredSavedSearches(data), [data]);
  // The feed does not wait for a list that is only being checked: should it change, the feed follows.
  return { list, loading: loading && !list, hasFailed: error !== undefined, refetch };
}
