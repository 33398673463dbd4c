import { showAlert } from '@/platform/system/alert';
import { openAppSettings } from '@/platform/system/app-settings';
import { AuthorizationStatus, pushClient } from '@/platform/vendors/push';
import { logger } from '@/utils/logger';

import { getFCMToken, setFCMToken } from './device-token';

export const isWithheld = (status: AuthorizationStatus | undefined) =>
  status === AuthorizationStatus.DENIED || status === AuthorizationStatus.NOT_DETERMINED;

/** Never asks the user. */
export const checkIfPushNotificationsEnabled = () => pushClient.isEnabled();

async function setRemoteDeviceToken(status: AuthorizationStatus): Promise<void> {
  logger.info('Push notification permission request granted', { permission: status });
  const token = await getFCMToken();
  if (token) await setFCMToken(token);
}

function pointToSettings(): void {
  showAlert({
    title: 'Turn on push notifications',
    message:
      "In order to receive push notifications, you will need to give Quarvo push access in your device's settings.",
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open settings', onPress: () => void openAppSettings().catch(logger.captureException) },
    ],
  });
}

/** Asks for the permission. Granted, it registers the device; refused, it shows the way to the settings. */
export async function requestPushNotificationsPermission(): Promise<void> {
  logger.info('Requesting push notification permissions');
  if (pushClient.hasRuntimePermission()) logger.info('Requesting POST_NOTIFICATIONS permissions');

  const status = await pushClient.requestPermission();
  if (!isWithheld(status)) return setRemoteDeviceToken(status);

  logger.info('Push notification permission request denied', { permission: status });
  logger.info('POST_NOTIFICATIONS permissions denied', { permission: status });
  pointToSettings();
}

/**
 * Asks for the permission and leaves the reply to the caller. The device is registered even after a
 * refusal, so that alerts arrive once the user turns them on in the settings.
 */
export async function getPushNotificationsPermissionsStatus(): Promise<AuthorizationStatus> {
  const status = await pushClient.requestPermission();
  await setRemoteDeviceToken(status);
  return status;
}
