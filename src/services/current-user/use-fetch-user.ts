import { USER } from '@/graphql';
import { useQuery } from '@/services/network';

/**
 * The whole record of the user. A field that has failed is `undefined`, whatever the type says. Whether there is a user
 * at all, `useIsSignedIn` knows.
 */
export function useFetchUser() {
  const { data, loading, refetch } = useQuery(USER, { errorPolicy: 'all' });
  return { userResponse: data, loading, refetch };
}
