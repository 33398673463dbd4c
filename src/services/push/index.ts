export { AuthorizationStatus, type RemoteMessage } from '@/platform/vendors/push';

export { deleteFCMToken, getFCMToken, removePushToken, setFCMToken } from './device-token';
export { getLaunchingNotification, onNotificationOpenedApp } from './opened-notifications';
export {
  checkIfPushNotificationsEnabled,
  getPushNotificationsPermissionsStatus,
  requestPushNotificationsPermission,
} from './permission';
export { useAreNotificationsDisabled, useAuthorizationStatus } from './use-authorization-status';
export { useOnPushTokenRefreshed } from './use-on-push-token-refreshed';
