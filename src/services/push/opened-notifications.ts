import { pushClient, type RemoteMessage } from '@/platform/vendors/push';

/** The push whose tap started the app. */
export const getLaunchingNotification = () => pushClient.getInitialNotification();

/** Listens for taps on a push while the app runs, until the returned function is called. */
export const onNotificationOpenedApp = (listener: (message: RemoteMessage) => void) =>
  pushClient.onNotificationOpenedApp(listener);
