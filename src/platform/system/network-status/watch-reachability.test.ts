import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { watchReachability } from './watch-reachability';

jest.unmock('./watch-reachability');
jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), USES_DEMO_SERVER: false }));
jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn() }));

beforeEach(() => jest.useFakeTimers());

// At first Android knows only whether there is a network, and not whether that reaches the internet.
test.each([
  ['finds the internet is heard once', true, [true], true],
  ['finds none is heard once', true, [false], false],
  ['never finds out counts as online', true, [], true],
  ['never finds out, and has no network, counts as offline', false, [], false],
])('a phone that %s', (_what, isConnected, answers, expected) => {
  const report = jest.fn();
  watchReachability(report);
  const tell = jest.mocked(NetInfo.addEventListener).mock.lastCall![0];
  for (const isInternetReachable of [null, ...answers]) {
    tell({ isConnected, isInternetReachable } as NetInfoState);
  }
  jest.advanceTimersByTime(3000);
  expect(report.mock.calls).toEqual([[expected]]);
});
