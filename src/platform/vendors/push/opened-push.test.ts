import { pushClient } from '.';

type Message = { messageId: string };
type Listener = (message: Message) => void;

/** Like Android's: a push that is tapped while the app runs is also kept as the one that launched it. */
const mockFirebase = {
  kept: [] as Message[],
  listener: (() => {}) as Listener,
  tap(message: Message) {
    this.kept.push(message);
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
  getInitialNotification: async () => mockFirebase.kept.shift() ?? null,
}));

const [first, second, third] = ['first', 'second', 'third'].map((messageId) => ({ messageId }));

test('each push opens once, whether it launched the window or was tapped while the app ran', async () => {
  const opened = jest.fn();
  pushClient.onNotificationOpenedApp(opened);

  mockFirebase.tap(first!);
  expect(opened.mock.calls).toEqual([[first]]);
  // The next window, launched by a push of its own.
  mockFirebase.kept.push(second!);
  expect(await pushClient.getInitialNotification()).toEqual(second);
  expect(await pushClient.getInitialNotification()).toBeNull();

  // Tapped before anybody listened, and told of late.
  mockFirebase.kept.push(third!);
  expect(await pushClient.getInitialNotification()).toEqual(third);
  mockFirebase.listener(third!);
  expect(opened).toHaveBeenCalledTimes(1);
});
