import NetInfo from '@react-native-community/netinfo';

import { USES_DEMO_SERVER } from '@/config';

import { keepTesting } from './keep-testing';
import { reachApi } from './reach-api';

/**
 * Android asks servers of Google's, which a VPN or a filter for ads may block: where it finds no internet, our API may
 * still answer. A demo needs its own server alone, and Android knows nothing of that.
 */
async function isReachable(): Promise<boolean> {
  const { isInternetReachable } = await NetInfo.fetch();
  return (isInternetReachable === true && !USES_DEMO_SERVER) || reachApi();
}

export function watchReachability(report: (isReachable: boolean) => void): void {
  NetInfo.addEventListener(keepTesting(isReachable, report));
}
