import { getSplashTimeLeft, whenSplashIsSettled } from '@/features/common/arrival';
import { trackIterableDeeplinkResolved } from '@/features/links/events';
import { handleDeepLink, iterableUrlHandler } from '@/features/links/intake';
import { isInRootStack, SCREEN } from '@/navigation';
import { getCookieConsent } from '@/services/cookie-consent';
import { completeIterableSetup, drainQueuedIterableUrl, getLastPushPayload } from '@/services/messaging';
import { delay, withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const PUSH_LINK_WAIT_MS = 3000;

/** Undefined when no link was waiting. */
function openQueuedLink(): Promise<boolean> | undefined {
  const url = drainQueuedIterableUrl();
  if (!url) return undefined;
  trackIterableDeeplinkResolved(url);
  return handleDeepLink({ url, search_source: 'iterable' });
}

/** Finishes the set-up of marketing messaging; true when one of its links opened a screen. */
export async function openMessagingLink(): Promise<boolean> {
  const setUp = completeIterableSetup(iterableUrlHandler);
  const isSetUp = await withTimeout(setUp, getSplashTimeLeft()).then(
    () => true,
    (error: unknown) => {
      logger.captureException(error);
      // Until the client has finished, its links still go into the queue.
      setUp.then(openQueuedLink).catch(logger.captureException);
      return false;
    },
  );

  const queued = openQueuedLink();
  // The question about consent comes first anyway, and a link can arrive behind it.
  if (!getCookieConsent().necessary) {
    queued?.catch(logger.captureException);
    return false;
  }
  if (queued) return queued;
  if (!isSetUp) return false;
  if (!(await withTimeout(getLastPushPayload(), getSplashTimeLeft()))) return false;

  // The client opens a push's link itself, but not every push has one.
  await delay(Math.min(PUSH_LINK_WAIT_MS, getSplashTimeLeft()));
  await whenSplashIsSettled();
  return !isInRootStack(SCREEN.SPLASH);
}
