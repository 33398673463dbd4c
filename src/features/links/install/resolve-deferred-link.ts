import { getInstallReferrer } from '@/platform/system/install-referrer';
import { trackEvent } from '@/services/analytics';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

import { APP_INSTALL_BANNER_FEATURE } from './app-banner';
import { DESTINATION_TIMEOUT_MS, fetchDestination } from './fetch-destination';

type DeferredLink = { url: string; token: string };

async function resolveByInstallReferrer(): Promise<DeferredLink | null> {
  try {
    const token = new URLSearchParams(await getInstallReferrer()).get('deferred_link_token');
    if (!token) return null;

    logger.info('Found deferred link token in Install Referrer', { token: token.slice(0, 8) });
    const destination = await fetchDestination(token);
    return destination && { url: destination.url, token };
  } catch (error) {
    logger.error('Failed to read Install Referrer', { error });
    return null;
  }
}

async function resolveByFingerprint(): Promise<DeferredLink | null> {
  const destination = await fetchDestination();
  return destination && { url: destination.url, token: destination.token ?? 'unknown' };
}

async function findLink(): Promise<DeferredLink | null> {
  const link = await resolveByInstallReferrer();
  if (link) return link;
  return resolveByFingerprint();
}

/** The page that the user was on before installing the app. Never rejects. */
export async function resolveDeferredLink(): Promise<DeferredLink | null> {
  const link = await withTimeout(findLink(), DESTINATION_TIMEOUT_MS).catch((error: unknown) => {
    logger.error('Failed to resolve deferred link', { error });
    return null;
  });

  trackEvent({
    eventName: 'Module Interaction',
    eventCategory: 'app_onboarding',
    eventAction: 'deferred_link_resolution',
    eventLabel: link ? 'success' : 'failure',
    taxonomy: { context_dim_1: link?.token ?? null, feature: APP_INSTALL_BANNER_FEATURE },
  });
  return link;
}
