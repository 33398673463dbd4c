export { AuthorizationStatus, getAuthorizationStatus } from './authorization-status';
export {
  checkIfPushNotificationsEnabled,
  getLaunchingNotification,
  handlePushNotifications,
  requestPushNotificationsPermission,
  type RemoteMessage,
} from './push';
export { useAuthorizationStatus } from './use-authorization-status';
export { useOnForeground } from './use-on-foreground';
