/*
 * Runs the push client with a Firebase module that throws as soon as it is required, so a single
 * stray load fails the test. The permission goes through Android alone, and the other calls must
 * settle with empty answers.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { pushClient } from '.';

jest.mock('@react-native-firebase/messaging', () => {
  throw new Error('Firebase was loaded');
});

test('a build without Firebase never loads it, and still follows the permission', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');

  expect(await pushClient.getStatus()).toBe('NOT_DETERMINED');
  await pushClient.requestPermission();
  expect(await pushClient.getStatus()).toBe('DENIED');

  expect(await pushClient.getToken()).toBeNull();
  expect(await pushClient.getInitialNotification()).toBeNull();
  await pushClient.deleteToken();
  // Calls the returned unsubscriber at once: callers may do so even when nothing was subscribed.
  pushClient.onTokenRefresh(jest.fn())();
  pushClient.onNotificationOpenedApp(jest.fn())();
});
