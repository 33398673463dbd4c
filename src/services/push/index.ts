export { AuthorizationStatus, type RemoteMessage } from '@/platform/vendors/push';

export { deleteFCMToken } from './device-token';
export { getLaunchingNotification, onNotificationOpenedApp } from './opened-notifications';
export {
  checkIfPushNotificationsEnabled,
  getPushNotificationsPermissionsStatus,
  onPermissionAnswered,
  requestPushNotificationsPermission,
} from './permission';
export { onPushTokenRefreshed, registerDevice } from './register-device';
export { useAreNotificationsDisabled, useAuthorizationStatus } from './use-authorization-status';
