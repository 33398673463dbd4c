import { handleDeepLink, openDeferredLink } from '@/features/links/intake';
import { handlePushNotifications } from '@/features/links/pushes';
import { getLaunchingLink } from '@/platform/system/incoming-links';
import { getCookieConsent } from '@/services/cookie-consent';
import { getLaunchingNotification } from '@/services/push';
import { getItem, StorageKeys } from '@/storage';

import type { Launch } from './decide-first-screen';
import { fetchLaunchUser, handOffUser } from './launch-user';
import { openMessagingLink } from './open-messaging-link';

const lastTrackedProperties = { current: '' };

export const launchServices: Omit<Launch, 'isInternetReachable' | 'getLaunchRoutes'> = {
  fetchUser: fetchLaunchUser,
  handOffUser,
  openMessagingLink,
  hasNecessaryConsent: () => getCookieConsent().necessary,
  getLaunchingLink,
  openLink: (url) => handleDeepLink({ url }),
  openDeferredLink,
  getLaunchingNotification,
  openPush: (remoteMessage, isAuthenticated) =>
    handlePushNotifications({ remoteMessage, lastTrackedProperties, isAuthenticated }),
  isOnboarded: () => Boolean(getItem(StorageKeys.IS_USER_ONBOARDED)),
};
