import { showAlert } from '@/platform/system/alert';
import { openAppSettings } from '@/platform/system/app-settings';
import { AuthorizationStatus, pushClient } from '@/platform/vendors/push';
import { createListeners } from '@/utils/listeners';
import { logger } from '@/utils/logger';

const answers = createListeners();

/** Calls the listener whenever the user has answered the phone's question. */
export const onPermissionAnswered = answers.subscribe;

export const isWithheld = (status: AuthorizationStatus | undefined) =>
  status === AuthorizationStatus.DENIED || status === AuthorizationStatus.NOT_DETERMINED;

/** Never asks the user. */
export const checkIfPushNotificationsEnabled = () => pushClient.isEnabled();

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

/** Asks for the permission and leaves the reply to the caller. */
export async function getPushNotificationsPermissionsStatus(): Promise<AuthorizationStatus> {
  const status = await pushClient.requestPermission();
  answers.notify();
  return status;
}

/** Asks for the permission. Refused, it shows the way to the settings. */
export async function requestPushNotificationsPermission(): Promise<void> {
  logger.info('Requesting push notification permissions');
  if (pushClient.hasRuntimePermission()) logger.info('Requesting POST_NOTIFICATIONS permissions');

  const status = await getPushNotificationsPermissionsStatus();
  if (isWithheld(status)) {
    logger.info('Push notification permission request denied', { permission: status });
    pointToSettings();
  } else {
    logger.info('Push notification permission request granted', { permission: status });
  }
}
