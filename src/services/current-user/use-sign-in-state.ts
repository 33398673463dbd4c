import { USER } from '@/graphql';
import { useQuery } from '@/services/network';

import { toSignInState, type SignInState } from './sign-in-state';
import { useFetchUser } from './use-fetch-user';

/** Follows what is known, and asks the server where that is nothing. */
export function useSignInState(): SignInState {
  const { userResponse } = useFetchUser();
  // Any other query may have brought as much.
  const { data } = useQuery(USER, { fetchPolicy: 'cache-only', returnPartialData: true });
  return toSignInState(userResponse?.user ?? data?.user);
}
