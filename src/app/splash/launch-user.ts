import { AppState } from 'react-native';

import { QUERY_TIMEOUT } from '@/config';
import { getSplashTimeLeft } from '@/features/common/arrival';
import type { FetchUserWithListsQuery } from '@/graphql';
import { navigationRef } from '@/navigation';
import { identifyUser } from '@/services/analytics';
import {
  askForUserInPassing,
  initializeUser,
  noteUserAnswer,
  USER_WITH_LISTS,
} from '@/services/current-user';
import { askAfresh, onRenewal } from '@/services/network';
import { TimeoutError, withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const HAND_OFF_WAIT_MS = 2000;
const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const requestUser = async (timeout?: number) =>
  (await askAfresh({ ...USER_WITH_LISTS, context: { timeout } })).data;

/** As long as the splash can wait. Nothing comes of a failure, which says nothing about who is signed in. */
export async function fetchLaunchUser(): Promise<FetchUserWithListsQuery | undefined> {
  try {
    // The outer limit also covers what a request waits for before it leaves.
    return await withTimeout(requestUser(QUERY_TIMEOUT.DEFAULT), getSplashTimeLeft());
  } catch (error) {
    logger.warning('The current user could not be loaded at start-up', { error });
    return undefined;
  }
}

export async function handOffUser(data: FetchUserWithListsQuery): Promise<void> {
  const handOff = initializeUser(undefined, data).then(() =>
    identifyUser({ userId: data.user?.userId, userUuid: data.user?.userUuid }),
  );
  try {
    await withTimeout(handOff, Math.min(HAND_OFF_WAIT_MS, getSplashTimeLeft()));
  } catch (error) {
    if (!(error instanceof TimeoutError)) throw error;
    // The choice of screen does not depend on it, so a slow hand-off finishes behind that screen.
    handOff.catch(logger.captureException);
  }
}

/**
 * For a start that did not learn who the user is. Asks now, whenever the network or the app comes back, at
 * growing intervals, and now and then as the user moves about, until there is an answer. The screens find
 * it in the cache; the hand-off waits for the next start. Gives a way to stop earlier.
 */
export function keepAskingForUser(): () => void {
  let isAsking = false;
  let hasStopped = false;
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function ask() {
    if (isAsking || AppState.currentState === 'background') return;
    isAsking = true;
    clearTimeout(timer);
    const data = await requestUser().catch(() => undefined);
    isAsking = false;
    noteUserAnswer(data);

    if (data?.user) stop();
    if (hasStopped) return;
    timer = setTimeout(() => void ask(), pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
  }

  const unsubscribers = [
    onRenewal(() => void ask()),
    navigationRef.addListener('state', () => void askForUserInPassing(ask)),
  ];

  function stop() {
    hasStopped = true;
    clearTimeout(timer);
    unsubscribers.forEach((unsubscribe) => unsubscribe());
  }

  void ask();
  return stop;
}
