export { PushNotificationNudge } from './push-notification-nudge';
export { showNotificationNudge, useNotificationNudgeSheet } from './use-notification-nudge-sheet';
