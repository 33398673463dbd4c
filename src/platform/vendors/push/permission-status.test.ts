/*
 * Runs the native push client against a faked Android permission and an in-memory store, to pin
 * down when a missing permission means `NOT_DETERMINED` and when `DENIED`. What tells them apart
 * is the decision the client keeps in its store, so the store is emptied before each test.
 */
import { hasPermission } from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import { pushClient } from '.';

/**
 * The mocked store touches this map only inside its methods, so the client can open the store on
 * import, before the map exists. The `mock` prefix lets jest hoist a factory that names it.
 */
const mockStored = new Map<string, boolean>();

jest.mock('@/platform/vendors/firebase', () => ({ IS_FIREBASE_CONFIGURED: true }));
jest.mock('@/platform/system/key-value-store', () => ({
  openStore: () => ({
    getBoolean: (key: string) => mockStored.get(key),
    set: (key: string, value: boolean) => mockStored.set(key, value),
  }),
}));

const isGranted = jest.spyOn(PermissionsAndroid, 'check');
const apiLevel = jest.spyOn(Platform, 'Version', 'get');

beforeEach(() => {
  mockStored.clear();
  apiLevel.mockReturnValue(33);
  isGranted.mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  // Firebase calls "never asked" denied too.
  jest.mocked(hasPermission).mockResolvedValue(0);
});

test('only a user who was asked has refused', async () => {
  expect(await pushClient.getStatus()).toBe('NOT_DETERMINED');
  await pushClient.requestPermission();
  expect(await pushClient.getStatus()).toBe('DENIED');
});

test('switching notifications off in the settings is a refusal', async () => {
  // Holds for one check only; the next falls back to false. The first status call records the
  // decision, without which the second would give `NOT_DETERMINED`.
  isGranted.mockResolvedValueOnce(true);
  expect(await pushClient.getStatus()).toBe('AUTHORIZED');
  expect(await pushClient.getStatus()).toBe('DENIED');
});

test('before Android 13 there is nothing to ask', async () => {
  apiLevel.mockReturnValue(32);
  expect(await pushClient.getStatus()).toBe('DENIED');
});
