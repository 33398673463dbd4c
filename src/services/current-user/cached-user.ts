import { USER } from '@/graphql';
import { client } from '@/services/network';

/** Asks the cache, at the moment of the call. Any query that has brought the user will do. */
const readUser = () => client.readQuery({ query: USER, returnPartialData: true })?.user;

export function isSignedIn(): boolean {
  return readUser()?.loggedIn ?? false;
}

export function getSignedInUserId(): number | undefined {
  return readUser()?.userId ?? undefined;
}
