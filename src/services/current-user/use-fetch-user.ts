import { USER } from '@/graphql';
import { useQuery } from '@/services/network';

/** `userResponse` is missing until the whole record is known. Whether there is a user at all, `useIsSignedIn` knows. */
export function useFetchUser() {
  // Other queries bring a part of the user, which is no answer to this one.
  const { data, dataState, loading, refetch } = useQuery(USER, { returnPartialData: true });
  return { userResponse: dataState === 'complete' ? data : undefined, loading, refetch };
}
