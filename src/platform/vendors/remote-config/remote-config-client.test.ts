/*
 * Lets the Firebase fetch fail and checks that lookups still reach the library. The faked value
 * names its key and its origin, so it cannot be confused with the default `built in`.
 */
import { remoteConfigClient } from './remote-config-client';

jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), USES_DEMO_SERVER: false }));
jest.mock('@/platform/vendors/firebase', () => ({ IS_FIREBASE_CONFIGURED: true }));
jest.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => ({}),
  getString: (_config: object, key: string) => `${key} of the last run`,
  fetchAndActivate: () => Promise.reject(new Error('Offline')),
}));

const SETTINGS = { minimumFetchIntervalMillis: 0, fetchTimeoutMillis: 1000 };

test('without a network, the settings of the last run count', async () => {
  // The failure reaches the caller, who has to handle it, yet the client stays usable.
  await expect(remoteConfigClient.fetchAndActivate({ ads: 'built in' }, SETTINGS)).rejects.toThrow('Offline');
  expect(remoteConfigClient.getString('ads')).toBe('ads of the last run');
});
