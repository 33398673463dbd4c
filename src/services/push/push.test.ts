import * as messaging from '@react-native-firebase/messaging';
import { renderHook, waitFor } from '@testing-library/react-native';
import { Alert, Linking, PermissionsAndroid, Platform, type PermissionStatus } from 'react-native';

import { jsonResponse } from '@test/fake-api';

import { clearSession } from '@/services/network';
import { initSessionStorage, setItem, storage, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';

import {
  checkIfPushNotificationsEnabled,
  getPushNotificationsPermissionsStatus,
  registerDevice,
  requestPushNotificationsPermission,
  useAreNotificationsDisabled,
} from '.';

jest.mock('@/platform/vendors/firebase/is-firebase-configured', () => ({ IS_FIREBASE_CONFIGURED: true }));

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

beforeEach(async () => {
  jest.clearAllMocks();
  await initSessionStorage();
  clearSession();
  setItem(StorageKeys.REGISTERED_PUSH_TOKEN, undefined);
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

  test('the quiet request leaves a refusal to its caller', async () => {
    onPhone(33, 'denied');

    expect(await getPushNotificationsPermissionsStatus()).toBe('DENIED');
    expect(alert).not.toHaveBeenCalled();
  });

  test('notifications count as disabled only once the status has been read', async () => {
    onPhone(32, 'denied');
    const { result } = renderHook(useAreNotificationsDisabled);

    expect(result.current.areNotificationsDisabled).toBe(false);
    await waitFor(() => expect(result.current.areNotificationsDisabled).toBe(true));
  });
});

describe('the device', () => {
  const signIn = () => {
    setItem(StorageKeys.QUARVO_SESSION_ID, 'sid-7');
    setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'access-7');
  };

  test.each<[string, PermissionStatus, () => void, number]>([
    ['a user and the permission', 'granted', signIn, 1],
    ['a user alone', 'denied', signIn, 0],
    ['the permission alone', 'granted', () => {}, 0],
  ])('with %s is registered %s times, however often that is seen to', async (_, answer, prepare, times) => {
    onPhone(33, answer);
    prepare();
    await registerDevice();
    await registerDevice();

    const request = {
      path: '/api/v2/user_add_mobile_token.js',
      api_key: 'b91e5a07d3c68f24e0a7c15d',
      api_hash: expect.stringMatching(/^[0-9a-f]{40}$/),
      session_id: 'sid-7',
      token: 'device-token',
    };
    expect(sent()).toEqual(Array(times).fill(request));
  });

  test.each([
    ['{"success":false}', 0],
    ['{}', 0],
    ['null', 0],
    ['<html>', 1],
  ])('is registered again after the answer %s', async (body, reports) => {
    onPhone(33, 'granted');
    signIn();
    server.mockResolvedValueOnce(new Response(body));
    await registerDevice();
    expect(report).toHaveBeenCalledTimes(reports);

    await registerDevice();
    await registerDevice();
    expect(sent()).toHaveLength(2);
  });

  test('is registered once more when its user has answered about notifications, as its alerts may have been off', async () => {
    onPhone(33, 'granted');
    signIn();
    await registerDevice();
    await getPushNotificationsPermissionsStatus();
    await registerDevice();
    await registerDevice();
    expect(sent()).toHaveLength(2);
  });

  test('without a token stays unknown', async () => {
    onPhone(33, 'granted');
    signIn();
    firebase.getToken.mockRejectedValueOnce(new Error('No Play services'));
    await registerDevice();
    expect(server).not.toHaveBeenCalled();
    expect(report).toHaveBeenCalledTimes(1);
  });

  test('gets no alerts of the next user while its token is still that of the last one', async () => {
    onPhone(33, 'granted');
    signIn();
    storage.set(StorageKeys.IS_PUSH_TOKEN_SPENT, true);
    firebase.deleteToken.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
    await registerDevice();
    expect(server).not.toHaveBeenCalled();

    firebase.deleteToken.mockImplementationOnce(async () => {
      firebase.getToken.mockResolvedValueOnce('fresh-token');
    });
    await registerDevice();
    expect(sent()).toMatchObject([{ token: 'fresh-token' }]);
  });
});
