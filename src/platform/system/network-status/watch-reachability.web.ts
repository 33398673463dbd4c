import { IS_DEMO } from '@/config';

import { keepTesting } from './keep-testing';
import { reachApi } from './reach-api';

export function watchReachability(report: (isReachable: boolean) => void): void {
  const test = keepTesting(async () => navigator.onLine && (!IS_DEMO || (await reachApi())), report);
  // Focus returns when somebody comes back from the switches of the demo page.
  for (const event of ['online', 'offline', 'focus']) window.addEventListener(event, test);
}
