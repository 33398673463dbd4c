import NetInfo from '@react-native-community/netinfo';

import { USES_DEMO_SERVER } from '@/config';

import { keepTesting } from './keep-testing';
import { reachDemoServer } from './reach-demo-server';

const LONGEST_WAIT_MS = 3000;

export function watchReachability(report: (isReachable: boolean) => void): void {
  if (USES_DEMO_SERVER) {
    // Android asks servers on the internet, which an emulator on a train or a phone on USB does not have.
    NetInfo.addEventListener(keepTesting(reachDemoServer, report));
    return;
  }

  let isConnected = true;
  // When the system takes too long to say, a connection counts as internet: requests have their own limits.
  const limit = setTimeout(() => report(isConnected), LONGEST_WAIT_MS);

  NetInfo.addEventListener((state) => {
    isConnected = state.isConnected !== false;
    if (state.isInternetReachable === null) return;
    clearTimeout(limit);
    report(state.isInternetReachable);
  });
}
