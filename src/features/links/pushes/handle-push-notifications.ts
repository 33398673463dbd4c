import { openSignIn } from '@/features/account/sign-in-first';
import { startArrival } from '@/features/common/arrival';
import { navigate, SCREEN } from '@/navigation';
import { trackEventAsync } from '@/services/analytics';
import type { RemoteMessage } from '@/services/push';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import { parsePropertyAlertPushNotification, PushNotificationType } from './property-alert';

type OpenedPush = {
  remoteMessage: RemoteMessage;
  /** The listing ids of the alert last reported as opened, so that each is reported once. */
  lastTrackedProperties: { current: string };
  /** Only an explicit false leads through sign-in. */
  isAuthenticated?: boolean;
};

/** The event goes first, but a slow analytics client must not keep the user from the homes. */
const EVENT_WAIT_MS = 1000;

async function trackPropertyAlertPushNotificationEvent(): Promise<void> {
  const type = PushNotificationType.PROPERTY_ALERT;
  const event = trackEventAsync({
    eventName: 'Push Notification Opened',
    eventAction: 'custom_notification_open',
    eventCategory: type,
    taxonomy: { source: 'firebase', medium: 'push', activity: type },
  });
  await withTimeout(event, EVENT_WAIT_MS).catch(logger.captureException);
}

async function handlePropertyAlertPushNotification(push: OpenedPush): Promise<boolean> {
  const { remoteMessage, lastTrackedProperties, isAuthenticated = true } = push;
  const alert = parsePropertyAlertPushNotification(remoteMessage);
  if (!alert) {
    logger.error('[PushNotifications::PropertyAlert] Failed to parse notification', {
      notification_data: remoteMessage.data,
    });
    return false;
  }

  const arrival = startArrival();
  const { properties, ...params } = alert;
  if (properties !== lastTrackedProperties.current) {
    lastTrackedProperties.current = properties;
    await trackPropertyAlertPushNotificationEvent();
  }

  arrival.open(() => {
    if (isAuthenticated) {
      navigate(SCREEN.NEW_LISTINGS, params);
    } else {
      openSignIn({ type: 'new-listings-push-notification', ...params });
    }
  });
  return true;
}

/** Opens the screen of a tapped push, and answers whether there is one. Never rejects. */
export async function handlePushNotifications(push: OpenedPush): Promise<boolean> {
  const { data } = push.remoteMessage;
  if (data?.notification_type !== PushNotificationType.PROPERTY_ALERT) {
    logger.error('[PushNotifications] Unhandled notification type', { notification_data: data });
    return false;
  }
  try {
    return await handlePropertyAlertPushNotification(push);
  } catch (error) {
    logger.captureException(error);
    return false;
  }
}
