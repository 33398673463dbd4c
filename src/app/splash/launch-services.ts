import { getSplashTimeLeft, isArriving } from '@/features/common/arrival';
import { handleDeepLink, openDeferredLink } from '@/features/links/intake';
import { handlePushNotifications } from '@/features/links/pushes';
import { isInRootStack, SCREEN } from '@/navigation';
import { getLaunchingLink } from '@/platform/system/incoming-links';
import { getCookieConsent } from '@/services/cookie-consent';
import { getLaunchingNotification } from '@/services/push';
import { getItem, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';

import type { Launch } from './decide-first-screen';
import { fetchLaunchUser, handOffUser } from './launch-user';
import { openMessagingLink } from './open-messaging-link';

const lastTrackedProperties = { current: '' };

export const launchServices: Omit<Launch, 'isInternetReachable' | 'openAddress'> = {
  fetchUser: fetchLaunchUser,
  handOffUser,
  hasNecessaryConsent: () => getCookieConsent().necessary,
  openMessagingLink,
  isOvertaken: () => isArriving() || !isInRootStack(SCREEN.SPLASH),
  getLaunchingLink,
  openLink: (url) => handleDeepLink({ url }),
  // Past that time it opens above the home screen, if the user is still there.
  openDeferredLink: () => withTimeout(openDeferredLink(), getSplashTimeLeft()).catch(() => false),
  getLaunchingNotification,
  openPush: (remoteMessage, isAuthenticated) =>
    handlePushNotifications({ remoteMessage, lastTrackedProperties, isAuthenticated }),
  isOnboarded: () => Boolean(getItem(StorageKeys.IS_USER_ONBOARDED)),
};
