import { USER } from '@/graphql';
import { client } from '@/services/network';

/** "unknown" is no answer yet, and also a failed one: it must never be taken for "out". */
export type SignInState = 'in' | 'out' | 'unknown';

type PartialUser = { loggedIn?: boolean; userId?: number | null } | null;

export function toSignInState(user: PartialUser | undefined): SignInState {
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
