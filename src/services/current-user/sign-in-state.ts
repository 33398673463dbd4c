import { useQuery } from '@apollo/client/react';

import { USER } from '@/graphql';
import { client } from '@/services/network';

import { askForUser } from './ask-for-user';
import { useFetchUser } from './use-fetch-user';

/** "unknown" is no answer yet, and also a failed one: it must never be taken for "out". */
export type SignInState = 'in' | 'out' | 'unknown';

type PartialUser = { loggedIn?: boolean; userId?: number | null } | null;

function toSignInState(user: PartialUser | undefined): SignInState {
  if (user?.loggedIn === undefined) return 'unknown';
  return user.loggedIn ? 'in' : 'out';
}

/** Any query that has brought the user will do. */
const readUser = (): PartialUser | undefined =>
  client.readQuery({ query: USER, returnPartialData: true })?.user;

/** What is known at the moment of the call. */
export const getSignInState = (): SignInState => toSignInState(readUser());

export function getSignedInUserId(): number | undefined {
  return readUser()?.userId ?? undefined;
}

/** Waits for the server where nothing is known yet, asking it again after a failure. Never rejects. */
export async function askForSignInState(): Promise<SignInState> {
  if (getSignInState() === 'unknown') await askForUser();
  return getSignInState();
}

/** Follows what is known, and asks the server where that is nothing. */
export function useSignInState(): SignInState {
  const { userResponse } = useFetchUser();
  // Any other query may have brought as much.
  const { data } = useQuery(USER, { fetchPolicy: 'cache-only', returnPartialData: true });
  return toSignInState(userResponse?.user ?? data?.user);
}
