import { USER } from '@/graphql';
import { client } from '@/services/network';

/** Asks the cache, at the moment of the call. Any query that has brought the user will do. */
export function isSignedIn(): boolean {
  return client.readQuery({ query: USER, returnPartialData: true })?.user?.loggedIn ?? false;
}
