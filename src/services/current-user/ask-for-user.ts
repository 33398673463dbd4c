import { useSyncExternalStore } from 'react';

import type { FetchUserQuery } from '@/graphql';
import { onSessionChange, watchSession } from '@/services/network';
import { createListeners } from '@/utils/listeners';

import { fetchUser } from './fetch-user';
import { getSignInState, type SignInState } from './sign-in-state';

/** Between a failure and the next request that nobody has pressed anything for. */
const LEAST_PAUSE_MS = 10_000;

const changes = createListeners();
let request: Promise<FetchUserQuery | undefined> | undefined;
let failure: { at: number; signInState: SignInState } | undefined;

// Whoever signs in is asked about at once.
onSessionChange(() => {
  failure = undefined;
});

/** For an answer that came in another way: without a user, it counts as a failure. */
export function noteUserAnswer(answer: { user: unknown } | undefined): void {
  failure = answer?.user ? undefined : { at: Date.now(), signInState: getSignInState() };
  changes.notify();
}

/** For a press: asks at once. Never rejects. */
export async function askForUser(): Promise<FetchUserQuery | undefined> {
  const hasSessionEnded = watchSession();
  const own = fetchUser({ fetchPolicy: 'network-only' }).catch(() => undefined);
  request = own;
  changes.notify();

  const answer = await own;
  if (request === own) request = undefined;
  if (hasSessionEnded()) changes.notify();
  else noteUserAnswer(answer);
  return answer;
}

/** The request that is on its way, if any, for whoever needs no other. It never rejects. */
export const joinUserRequest = () => request;

/** Once another query has found out whether somebody is signed in, the server is worth asking again. */
const hasJustFailed = () =>
  failure !== undefined &&
  failure.signInState === getSignInState() &&
  Date.now() - failure.at < LEAST_PAUSE_MS;

/** For everybody else, such as a screen that opens: keeps its distance from the last failure. */
export async function askForUserInPassing(ask: () => unknown = askForUser): Promise<void> {
  if (request) await request;
  else if (!hasJustFailed()) await ask();
}

/** Waits for the server where nothing is known yet, asking it again after a failure. Never rejects. */
export async function askForSignInState(): Promise<SignInState> {
  if (getSignInState() === 'unknown') await askForUser();
  return getSignInState();
}

const getProgress = () => (request ? 'asking' : failure ? 'failed' : 'idle');

export const useUserRequest = () => useSyncExternalStore(changes.subscribe, getProgress);
