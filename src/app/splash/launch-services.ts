import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { getSplashTimeLeft, inSplashTime, isArriving } from '@/features/common/arrival';
import { trackIterableDeeplinkResolved } from '@/features/links/events';
import { handleDeepLink, iterableUrlHandler, openDeferredLink } from '@/features/links/intake';
import { handlePushNotifications } from '@/features/links/pushes';
import { isInRootStack, SCREEN } from '@/navigation';
import { getLaunchingLink } from '@/platform/system/incoming-links';
import { whenInternetReachable } from '@/platform/system/network-status';
import { identifyUser } from '@/services/analytics';
import { getCookieConsent } from '@/services/cookie-consent';
import { fetchUserWithLists, initializeUser, isSignedIn } from '@/services/current-user';
import { completeIterableSetup, drainQueuedIterableUrl, getLastPushPayload } from '@/services/messaging';
import { getLaunchingNotification } from '@/services/push';
import { getItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';

import type { Launch } from './decide-first-screen';

const PUSH_LINK_WAIT_MS = 3000;

const lastTrackedProperties = { current: '' };

/** A failure says nothing about who is signed in, so the services then keep the user they have. */
async function greetUser(): Promise<void> {
  await whenInternetReachable();
  const { data, error } = await fetchUserWithLists();
  if (error) logger.warning('The start does not know the whole user', { error });
  if (!data) return;

  // Null is a user without an id, and undefined one whose id the server could not tell.
  const isIdKnown = data.user.userUuid !== undefined;
  // At once: the user may have left by the time that one of them is done.
  const identifying = isIdKnown ? identifyUser(data.user) : undefined;
  await Promise.all([identifying, initializeUser(undefined, data)]);
}

const isOvertaken = () => isArriving() || !isInRootStack(SCREEN.SPLASH);

export const launchServices: Omit<Launch, 'openAddress'> = {
  greetUser: () => inSplashTime(greetUser()),
  isSignedIn,
  hasNecessaryConsent: () => getCookieConsent().necessary,
  // Somebody who was signing in has come past the onboarding, by a link.
  isOnboarded: () => Boolean(getItem(StorageKeys.IS_USER_ONBOARDED) || unfinishedSignIn.read()),
  isOvertaken,
  async finishMessaging() {
    await inSplashTime(completeIterableSetup(iterableUrlHandler));
    return drainQueuedIterableUrl();
  },
  openMessagingLink(url) {
    trackIterableDeeplinkResolved(url);
    return handleDeepLink({ url, search_source: 'iterable' });
  },
  async awaitMessagingPush() {
    // The question about consent comes first anyway, and the link can arrive behind it.
    if (!getCookieConsent().necessary) return false;
    if (!(await inSplashTime(getLastPushPayload()))) return false;
    await delay(Math.min(PUSH_LINK_WAIT_MS, getSplashTimeLeft()));
    return isOvertaken();
  },
  getLaunchingLink,
  openLink: (url) => handleDeepLink({ url }),
  // Past that time it opens above the home screen, if the user is still there.
  openDeferredLink: async () => (await inSplashTime(openDeferredLink())) ?? false,
  getLaunchingNotification,
  openPush: (remoteMessage) =>
    handlePushNotifications({ remoteMessage, lastTrackedProperties, isAuthenticated: isSignedIn() }),
};
