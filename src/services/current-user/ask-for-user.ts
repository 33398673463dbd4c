import { useSyncExternalStore } from 'react';

import type { FetchUserQuery } from '@/graphql';
import { onSessionChange, watchSession } from '@/services/network';
import { createListeners } from '@/utils/listeners';

import { fetchUser } from './fetch-user';

/** Between a failure and the next request that nobody has pressed anything for. */
const LEAST_PAUSE_MS = 10_000;

const changes = createListeners();
let request: Promise<FetchUserQuery | undefined> | undefined;
let failedAt: number | undefined;

// Whoever signs in is asked about at once.
onSessionChange(() => {
  failedAt = undefined;
});

/** For an answer that came in another way: without a user, it counts as a failure. */
export function noteUserAnswer(answer: { user: unknown } | undefined): void {
  failedAt = answer?.user ? undefined : Date.now();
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

/** For everybody else, such as a screen that opens: keeps its distance from the last failure. */
export async function askForUserInPassing(ask: () => unknown = askForUser): Promise<void> {
  const hasJustFailed = failedAt !== undefined && Date.now() - failedAt < LEAST_PAUSE_MS;
  if (request) await request;
  else if (!hasJustFailed) await ask();
}

const getProgress = () => (request ? 'asking' : failedAt === undefined ? 'idle' : 'failed');

export const useUserRequest = () => useSyncExternalStore(changes.subscribe, getProgress);
