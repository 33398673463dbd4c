import { QUERY_TIMEOUT } from '@/config';
import { GET_USER_WITH_LISTS, type FetchUserWithListsQuery } from '@/graphql';
import { identifyUser } from '@/services/analytics';
import { initializeUser } from '@/services/current-user';
import { getLaunchingLink, handleDeepLink, resolveDeferredLink } from '@/services/deep-links';
import { client, REACTIVE_VARIABLE } from '@/services/network';
import { getLaunchingNotification, handlePushNotifications } from '@/services/push';
import { getItem, StorageKeys } from '@/storage';
import { TimeoutError, withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import type { Launch } from './decide-first-screen';
import { openMessagingLink } from './open-messaging-link';

const HAND_OFF_WAIT_MS = 2000;

const lastTrackedProperties = { current: '' };

async function fetchUser(): Promise<FetchUserWithListsQuery | undefined> {
  try {
    const query = client.query({
      query: GET_USER_WITH_LISTS,
      variables: { offset: 0, limit: 1 },
      fetchPolicy: 'network-only',
      context: { timeout: QUERY_TIMEOUT.DEFAULT },
    });
    // The outer limit also covers what a request waits for before it leaves.
    return (await withTimeout(query, QUERY_TIMEOUT.DEFAULT)).data;
  } catch (error) {
    logger.warning('The current user could not be loaded at start-up', { error });
    return undefined;
  }
}

async function handOffUser(data: FetchUserWithListsQuery): Promise<void> {
  const handOff = initializeUser(undefined, data).then(() =>
    identifyUser({ userId: data.user?.userId, userUuid: data.user?.userUuid }),
  );
  try {
    await withTimeout(handOff, HAND_OFF_WAIT_MS);
  } catch (error) {
    if (!(error instanceof TimeoutError)) throw error;
    // The choice of screen does not depend on it, so a slow hand-off finishes behind that screen.
    handOff.catch(logger.captureException);
  }
}

export const launchServices: Omit<Launch, 'isInternetReachable' | 'getLaunchState'> = {
  fetchUser,
  handOffUser,
  openMessagingLink,
  hasNecessaryConsent: () => REACTIVE_VARIABLE.cookiePreferences()?.necessary === true,
  getLaunchingLink,
  resolveDeferredLink,
  openLink: handleDeepLink,
  getLaunchingNotification,
  openPush: (remoteMessage, isAuthenticated) =>
    handlePushNotifications({ remoteMessage, lastTrackedProperties, isAuthenticated }),
  isOnboarded: () => Boolean(getItem(StorageKeys.IS_USER_ONBOARDED)),
};
