/*
 * Listens for opened notifications while the calling component is mounted, and hands them to
 * `handlePushNotifications` once navigation is ready.
 */
import { useEffect } from 'react';

import { navigationRef } from '@/navigation';
import { onNotificationOpenedApp } from '@/services/push';
import { logger } from '@/utils/logger';

import { handlePushNotifications } from './handle-push-notifications';

/** Opens the pushes that are tapped while the app is in the background. */
export function useFirebaseMessagingPushNotifications(): void {
  useEffect(() => {
    // Shared by the taps of one subscription, so it must be created outside the listener: inside,
    // a repeated alert would be reported again.
    const lastTrackedProperties = { current: '' };

    return onNotificationOpenedApp((remoteMessage) => {
      if (navigationRef.isReady()) {
        void handlePushNotifications({ remoteMessage, lastTrackedProperties });
      } else {
        logger.captureException(
          new Error('[PushNotifications] Navigation not ready when handling background notification'),
        );
      }
    });
  }, []);
}
