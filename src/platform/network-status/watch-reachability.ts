import NetInfo from '@react-native-community/netinfo';

const TEST_TIMEOUT_MS = 3000;

export function watchReachability(report: (isReachable: boolean) => void): void {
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
