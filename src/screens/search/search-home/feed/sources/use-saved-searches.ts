import { useMemo, useState } from 'react';

import { transformToStoredSavedSearches, type StoredSavedSearch } from '@/features/search/labels';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { renew, useQuery, useRenewal } from '@/services/network';
import { isDeepEqual } from '@/utils/equal';

/** What the feed's own searches are made of. */
export type FeedSearch = Pick<StoredSavedSearch, 'id' | 'name' | 'updatedOn' | 'filters'>;

export type SavedSearches = ReturnType<typeof useSavedSearches>;

/** The home's one watch on the saved searches. */
export function useSavedSearches() {
  // The query for the user has fetched them at the start or sign-in, and the feed refetches them at each return.
  const { data, loading, error, refetch } = useQuery(GET_SAVED_SEARCHES, { fetchPolicy: 'cache-first' });
  useRenewal(async () => {
    if (error) await renew({ query: GET_SAVED_SEARCHES });
  });
  const list = useMemo(() => data && transformToStoredSavedSearches(data), [data]);
  // The feed does not wait for a list that is only being checked: should it change, the feed follows.
  return {
    list,
    feedSearches: useFeedSearches(list),
    loading: loading && !list,
    hasFailed: error !== undefined,
    refetch,
  };
}

/** A new list loads the feed again, so an alert that is switched on or off does not make one. */
function useFeedSearches(list: readonly StoredSavedSearch[] | undefined) {
  const [held, setHeld] = useState<readonly FeedSearch[]>();
  const latest = useMemo(
    () => list?.map(({ id, name, updatedOn, filters }) => ({ id, name, updatedOn, filters })),
    [list],
  );
  if (isDeepEqual(held, latest)) return held;
  setHeld(latest);
  return latest;
}
