import NetInfo, { type NetInfoChangeHandler, type NetInfoState } from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';

import { configureNetworkStatus } from '@/platform/system/network-status';

let listener: NetInfoChangeHandler | undefined;

/** Has the system report on the internet. Until a test does this, the app is still finding out. */
export function setInternetReachable(isReachable: boolean): void {
  configureNetworkStatus();
  listener ??= jest.mocked(NetInfo.addEventListener).mock.calls.at(-1)?.[0];
  act(() => listener?.({ isConnected: isReachable, isInternetReachable: isReachable } as NetInfoState));
}
