import type { WatchQueryFetchPolicy } from '@apollo/client';

import { GET_USER_LOGGED_IN_WITH_FAVOURITES } from '@/graphql';
import { useQuery } from '@/services/network';

/** For screens that need the whole list. Whatever shows one listing uses `useIsListingSaved`. */
export function useFetchUserWithFavourites(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { data, loading, refetch } = useQuery(GET_USER_LOGGED_IN_WITH_FAVOURITES, { fetchPolicy });
  return { user: data, loading, refetch };
}
