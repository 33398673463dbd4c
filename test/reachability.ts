import { act } from '@testing-library/react-native';

import { configureNetworkStatus } from '@/platform/system/network-status';
import { watchReachability } from '@/platform/system/network-status/watch-reachability';

let report: ((isReachable: boolean) => void) | undefined;

/** Tells the app whether the internet is in reach. Until a test does this, the app is still finding out. */
export function setInternetReachable(isReachable: boolean): void {
  configureNetworkStatus();
  report ??= jest.mocked(watchReachability).mock.calls.at(-1)?.[0];
  act(() => report?.(isReachable));
}
