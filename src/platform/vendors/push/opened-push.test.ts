import type { RemoteMessage } from './types';

import { pushClient } from '.';

type Listener = (message: RemoteMessage) => void;

/** Like Android's: a push that is tapped while the app runs is also kept for a next start. */
const mockFirebase = {
  kept: null as RemoteMessage | null,
  listener: (() => {}) as Listener,
  tap(message: RemoteMessage) {
    this.kept = message;
    this.listener(message);
  },
};

jest.mock('@/platform/vendors/firebase', () => ({ IS_FIREBASE_CONFIGURED: true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  onNotificationOpenedApp: (_: object, listener: Listener) => {
    mockFirebase.listener = listener;
    return () => {};
  },
  async getInitialNotification() {
    const message = mockFirebase.kept;
    mockFirebase.kept = null;
    return message;
  },
}));

test('a push that was opened while the app ran does not open again with its next window', async () => {
  const opened = jest.fn();
  pushClient.onNotificationOpenedApp(opened);
  const message = { data: { notification_type: 'property_alert' } } as unknown as RemoteMessage;

  mockFirebase.tap(message);
  expect(opened).toHaveBeenCalledWith(message);
  expect(await pushClient.getInitialNotification()).toBeNull();
});
