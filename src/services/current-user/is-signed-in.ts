import { useSyncExternalStore } from 'react';

import { USER } from '@/graphql';
import { client, hasSession, onSessionChange } from '@/services/network';
import { useLastKnown } from '@/utils/hooks';

/** Any query that has brought the user will do. */
const KNOWN_USER = { query: USER, returnPartialData: true, optimistic: true } as const;

const readUser = () => client.cache.readQuery(KNOWN_USER)?.user;

/** Until the server has said otherwise, the holder of a session is signed in. Ask at the press, not before it. */
export const isSignedIn = (): boolean => readUser()?.loggedIn ?? hasSession();

function watchUser(onChange: () => void): () => void {
  const stops = [onSessionChange(onChange), client.cache.watch({ ...KNOWN_USER, callback: onChange })];
  return () => stops.forEach((stop) => stop());
}

export const useIsSignedIn = (): boolean => useSyncExternalStore(watchUser, isSignedIn);

export const getSignedInUserId = (): number | undefined => readUser()?.userId ?? undefined;

/** The id of the signed-in user. It stays when their session ends while the caller is mounted. */
export const useLastUserId = (): number | undefined =>
  useLastKnown(useSyncExternalStore(watchUser, getSignedInUserId));
