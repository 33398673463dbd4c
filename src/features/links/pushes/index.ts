export { handlePushNotifications } from './handle-push-notifications';
export { useFirebaseMessagingPushNotifications } from './use-firebase-messaging-push-notifications';
