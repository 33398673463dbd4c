import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

import { USER } from '@/graphql';

/** Watches the one cached user. After a failure `loading` is false and `userResponse` is missing. */
export function useFetchUser(fetchPolicy?: WatchQueryFetchPolicy) {
  const { data, loading, refetch, fetchMore } = useQuery(USER, { fetchPolicy });
  return { userResponse: data, loading, refetch, fetchMore };
}
