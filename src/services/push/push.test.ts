import * as messaging from '@react-native-firebase/messaging';
import { renderHook, waitFor } from '@testing-library/react-native';
import { Alert, Linking, PermissionsAndroid, Platform, type PermissionStatus } from 'react-native';

import { jsonResponse } from '@test/fake-api';

import { clearSession } from '@/services/network';
import { initSessionStorage, setItem } from '@/storage';
import { logger } from '@/utils/logger';

import {
  checkIfPushNotificationsEnabled,
  deleteFCMToken,
  getPushNotificationsPermissionsStatus,
  removePushToken,
  requestPushNotificationsPermission,
  setFCMToken,
  useAreNotificationsDisabled,
  useOnPushTokenRefreshed,
} from '.';

jest.mock('@/platform/vendors/firebase/is-firebase-configured', () => ({ IS_FIREBASE_CONFIGURED: true }));

const REGISTER = '/api/v2/user_add_mobile_token.js';
const UNREGISTER = '/api/v2/user_delete_mobile_token.js';

const firebase = jest.mocked(messaging);
const server = jest.fn<Promise<Response>, [string, RequestInit]>();
const alert = jest.spyOn(Alert, 'alert');
const report = jest.spyOn(logger, 'captureException');

const sent = () =>
  server.mock.calls.map(([url, { body }]) => ({
    path: new URL(url).pathname,
    ...Object.fromEntries(new URLSearchParams(String(body))),
  }));

/** From level 33 on Firebase is made to contradict the system, whose answer has to win. */
function onPhone(apiLevel: number, answer: PermissionStatus) {
  const isGranted = answer === 'granted';
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(apiLevel);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(apiLevel >= 33 ? answer : 'never_ask_again');
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(apiLevel >= 33 && isGranted);
  firebase.hasPermission.mockResolvedValue(isGranted === apiLevel < 33 ? 1 : 0);
}

beforeEach(() => {
  jest.clearAllMocks();
  clearSession();
  server.mockImplementation(async () => jsonResponse({ success: true }));
  globalThis.fetch = server as typeof fetch;
});

afterEach(() => jest.useRealTimers());

describe('the permission', () => {
  test.each<[number, PermissionStatus, boolean]>([
    [33, 'granted', true],
    [33, 'denied', false],
    [36, 'never_ask_again', false],
    [32, 'granted', true],
    [32, 'denied', false],
  ])('on API level %i, %s', async (apiLevel, answer, isGranted) => {
    onPhone(apiLevel, answer);

    expect(await checkIfPushNotificationsEnabled()).toBe(isGranted);
    expect(PermissionsAndroid.request).not.toHaveBeenCalled();

    await requestPushNotificationsPermission();
    expect(sent()).toMatchObject(isGranted ? [{ path: REGISTER, token: 'device-token' }] : []);
    expect(alert).toHaveBeenCalledTimes(isGranted ? 0 : 1);
  });

  test('a refusal points to the settings, in an alert that a tap outside does not close', async () => {
    onPhone(33, 'denied');
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    await requestPushNotificationsPermission();

    const [title, , buttons, options] = alert.mock.calls[0]!;
    expect([title, options]).toEqual(['Turn on push notifications', { cancelable: false }]);
    buttons!.find(({ text }) => text === 'Open settings')!.onPress!();
    expect(openSettings).toHaveBeenCalledTimes(1);
  });

  test('the quiet request registers the device even after a refusal', async () => {
    onPhone(33, 'denied');

    expect(await getPushNotificationsPermissionsStatus()).toBe('DENIED');
    expect(sent()).toMatchObject([{ path: REGISTER }]);
    expect(alert).not.toHaveBeenCalled();
  });

  test('notifications count as disabled only once the status has been read', async () => {
    onPhone(32, 'denied');
    const { result } = renderHook(useAreNotificationsDisabled);

    expect(result.current.areNotificationsDisabled).toBe(false);
    await waitFor(() => expect(result.current.areNotificationsDisabled).toBe(true));
  });
});

describe('the device token', () => {
  test('goes out signed, with the session where there is one', async () => {
    expect(await setFCMToken('first')).toBe(true);
    await initSessionStorage();
    setItem('quarvosid', 'sid-7');
    await setFCMToken('second');

    const signed = { api_key: 'b91e5a07d3c68f24e0a7c15d', api_hash: expect.stringMatching(/^[0-9a-f]{40}$/) };
    expect(sent()).toEqual([
      { ...signed, path: REGISTER, token: 'first', session_id: '' },
      { ...signed, path: REGISTER, token: 'second', session_id: 'sid-7' },
    ]);
  });

  test.each([
    ['{"success":false}', 0],
    ['{}', 0],
    ['null', 0],
    ['<html>', 1],
  ])('the answer %s is a failure', async (body, reports) => {
    server.mockResolvedValue(new Response(body));

    expect(await setFCMToken('token')).toBe(false);
    expect(report).toHaveBeenCalledTimes(reports);
  });

  test('without one nothing is sent', async () => {
    firebase.getToken.mockRejectedValueOnce(new Error('No Play services'));

    expect(await deleteFCMToken()).toBe(false);
    expect(server).not.toHaveBeenCalled();
    expect(report).toHaveBeenCalledTimes(1);
  });

  test('a hanging server is given up on, and the token is still deleted at Firebase', async () => {
    jest.useFakeTimers();
    const asked = new Promise<void>((resolve) =>
      server.mockImplementation(() => {
        resolve();
        return new Promise(() => {});
      }),
    );

    const removal = removePushToken();
    await asked;
    expect(sent()).toMatchObject([{ path: UNREGISTER, token: 'device-token' }]);
    expect(firebase.deleteToken).not.toHaveBeenCalled();

    await jest.advanceTimersByTimeAsync(5000);
    await removal;
    expect(server.mock.calls[0]![1].signal?.aborted).toBe(true);
    expect(firebase.deleteToken).toHaveBeenCalledTimes(1);
  });

  test('a new one is registered for as long as the hook is mounted', async () => {
    const unsubscribe = jest.fn();
    firebase.onTokenRefresh.mockReturnValueOnce(unsubscribe);
    const { unmount } = renderHook(useOnPushTokenRefreshed);

    firebase.onTokenRefresh.mock.calls[0]![1]('rotated');
    await waitFor(() => expect(sent()).toMatchObject([{ path: REGISTER, token: 'rotated' }]));

    unmount();
    expect(unsubscribe).toHaveBeenCalledTimes(1);
  });
});
