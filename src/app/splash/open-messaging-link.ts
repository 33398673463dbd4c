import { handleDeepLink, trackIterableDeeplinkResolved } from '@/services/deep-links';
import { completeIterableSetup, drainQueuedIterableUrl, getLastPushPayload } from '@/services/messaging';
import { delay, withTimeout } from '@/utils/async';

import { isSplashShowing } from './is-splash-showing';

const CLIENT_TIMEOUT_MS = 5000;
const PUSH_LINK_WAIT_MS = 3000;

/** Finishes the set-up of marketing messaging; true when one of its links opened a screen. */
export async function openMessagingLink(): Promise<boolean> {
  await withTimeout(completeIterableSetup(), CLIENT_TIMEOUT_MS);

  const url = drainQueuedIterableUrl();
  if (url) {
    trackIterableDeeplinkResolved(url);
    return handleDeepLink({ url, search_source: 'iterable' });
  }

  if (!(await withTimeout(getLastPushPayload(), CLIENT_TIMEOUT_MS))) return false;

  // The client opens a push's link itself, but not every push has one.
  await delay(PUSH_LINK_WAIT_MS);
  return !isSplashShowing();
}
