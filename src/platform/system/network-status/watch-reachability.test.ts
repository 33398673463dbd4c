import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { watchReachability } from './watch-reachability';

jest.unmock('./watch-reachability');
jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), USES_DEMO_SERVER: false }));
jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn(), fetch: jest.fn() }));

// The test goes on for ever.
beforeEach(() => jest.useFakeTimers());

const answers = (status: number) => async () => new Response(null, { status });
const isCutOff = () => Promise.reject(new TypeError('Network request failed'));

test.each([
  ['finds the internet', true, isCutOff, true],
  // A VPN or a filter may block the servers that Android asks.
  ['finds none, while our API answers', false, answers(404), true],
  ['finds none, nor does our API answer', false, isCutOff, false],
  ['has not found out, while our API answers', null, answers(200), true],
])('Android %s', async (_what, isInternetReachable, api, expected) => {
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isInternetReachable } as NetInfoState);
  jest.spyOn(global, 'fetch').mockImplementation(api);
  const isReachable = await new Promise(watchReachability);
  expect(isReachable).toBe(expected);
});
