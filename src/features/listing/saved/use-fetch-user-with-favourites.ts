import { GET_USER_LOGGED_IN_WITH_FAVOURITES } from '@/graphql';
import { useQuery } from '@/services/network';

/** For screens that need the whole list. For a single listing there is `useIsListingSaved`. */
export function useFetchUserWithFavourites() {
  const { data, loading, refetch } = useQuery(GET_USER_LOGGED_IN_WITH_FAVOURITES);
  return { user: data, loading, refetch };
}
