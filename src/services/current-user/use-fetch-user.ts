import { useLayoutEffect, useState } from 'react';

import { USER, type FetchUserQuery } from '@/graphql';
import { useQuery } from '@/services/network';

import { askForUser, askForUserInPassing, useUserRequest } from './ask-for-user';
import { toSignInState } from './sign-in-state';

/**
 * Watches the one cached user, and asks for them where they are missing. After a failure `loading` is false
 * and `userResponse` is missing.
 */
export function useFetchUser() {
  const { data, dataState } = useQuery(USER, { fetchPolicy: 'cache-only', returnPartialData: true });
  // Another query's answer may hold less of the user, which takes nothing from the screen.
  const [held, setHeld] = useState<FetchUserQuery>();
  const known = dataState === 'complete' ? data : data?.user && held;
  if (known !== held) setHeld(known);

  const request = useUserRequest();
  const signInState = toSignInState((known ?? data)?.user);
  // After a failure, too, once another query has told as much. Before the paint, or that would show the failure.
  useLayoutEffect(() => {
    if (!known) void askForUserInPassing();
  }, [known, signInState]);

  const loading = request === 'asking' || (!known && request === 'idle');
  return { userResponse: known, signInState, loading, refetch: askForUser };
}

/** Follows what any query has told, and asks the server where that is nothing. */
export const useSignInState = () => useFetchUser().signInState;
