import NetInfo from '@react-native-community/netinfo';

import { API_ORIGIN, USES_DEMO_SERVER } from '@/config';

const TEST_TIMEOUT_MS = 3000;

export function watchReachability(report: (isReachable: boolean) => void): void {
  if (USES_DEMO_SERVER) {
    NetInfo.configure({
      useNativeReachability: false,
      reachabilityUrl: `${API_ORIGIN}/health`,
      reachabilityTest: async ({ ok }) => ok,
      reachabilityRequestTimeout: TEST_TIMEOUT_MS,
    });
  }

  let isConnected = true;
  // When the system takes too long to say, a connection counts as internet: requests have their own limits.
  const limit = setTimeout(() => report(isConnected), TEST_TIMEOUT_MS);

  NetInfo.addEventListener((state) => {
    isConnected = state.isConnected !== false;
    if (state.isInternetReachable === null) return;
    clearTimeout(limit);
    report(state.isInternetReachable);
  });
}
