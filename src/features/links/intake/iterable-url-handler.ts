import {
  setDeeplinkSessionId,
  trackDeeplinkReceived,
  trackIterableDeeplinkResolved,
} from '@/features/links/events';
import { navigateDeepLink } from '@/features/links/routing';
import { randomUUID } from '@/platform/system/crypto';
import { logger } from '@/utils/logger';
import { tryParseURL } from '@/utils/url';

import { toWebForm } from './hosts';

/**
 * Takes the messaging client's links once the app is up. They are the product's own and already resolved,
 * and the client wants its answer at once, so they pass neither the host test nor the sign-in check.
 */
export function iterableUrlHandler(url: string): boolean {
  if (!tryParseURL(toWebForm(url))) {
    logger.error('Malformed URL in iterableUrlHandler', { url });
    return false;
  }

  const sessionId = randomUUID();
  trackIterableDeeplinkResolved(url);
  setDeeplinkSessionId(sessionId);
  trackDeeplinkReceived(url, { sessionId, searchSource: 'push' });
  navigateDeepLink({ url: toWebForm(url) });
  return true;
}
