import { DEEP_LINK_HOST } from '@/config';
import { rememberPlace, startArrival } from '@/features/common/arrival';
import {
  getDeeplinkSessionId,
  setDeeplinkSessionId,
  trackDeeplinkDropped,
  trackDeeplinkReceived,
  type LinkOrigin,
} from '@/features/links/events';
import {
  APP_INSTALL_BANNER_FEATURE,
  getAppBannerToken,
  isAppBannerLink,
  resolveAppBannerLink,
  resolveDeferredLink,
} from '@/features/links/install';
import { isMyAccountPath, navigateDeepLink } from '@/features/links/routing';
import { randomUUID } from '@/platform/system/crypto';
import { askForSignInState } from '@/services/current-user';
import { resolveIterableTrackingUrl } from '@/services/messaging';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';
import { tryParseURL } from '@/utils/url';

import { getSearchSource, isProductLink, toWebForm } from './hosts';

type DeepLink = {
  url: string;
  search_source?: string;
  /** The id that all events of this link carry. */
  context_dim_1?: string;
  feature?: string;
};

const SIGN_IN_CHECK_TIMEOUT_MS = 3000;
const UTM_KEYS = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content'];

function getOrigin(given: DeepLink, link: URL | null): LinkOrigin {
  const feature = given.feature ?? (link && isAppBannerLink(link) ? APP_INSTALL_BANNER_FEATURE : undefined);
  return {
    sessionId: given.context_dim_1 ?? (link && getAppBannerToken(link)) ?? randomUUID(),
    searchSource: feature ?? given.search_source ?? getSearchSource(link),
    feature,
  };
}

function getUtmParams(link: URL | null) {
  return Object.fromEntries(UTM_KEYS.map((key) => [key, link?.searchParams.get(key) ?? null]));
}

/** Undefined without an answer. */
async function resolveLoggedIn(origin: LinkOrigin): Promise<boolean | undefined> {
  const state = await withTimeout(askForSignInState(), SIGN_IN_CHECK_TIMEOUT_MS).catch(() => 'unknown');
  if (state !== 'unknown') return state === 'in';

  logger.error('Deep link auth resolution failed');
  trackDeeplinkDropped({ ...origin, reason: 'auth_check_failed' });
  return undefined;
}

async function followToProductPage(trackingLink: URL): Promise<string | null> {
  const resolvedIterableUrl = await resolveIterableTrackingUrl(trackingLink.href);
  const page = resolvedIterableUrl ? new URL(toWebForm(resolvedIterableUrl)) : null;
  if (page && isProductLink(page)) return page.href;

  const rawUrl = trackingLink.href;
  logger.info('Iterable tracking URL did not resolve to a quarvo host', { rawUrl, resolvedIterableUrl });
  return null;
}

function acceptProductPage(link: URL): string | null {
  if (isProductLink(link)) return link.href;
  logger.info('Deep link did not match any known hosts', { url: link.href, host: link.host });
  return null;
}

/**
 * The door for links from outside the app. True when a screen has opened or will open; after false
 * nothing has moved. Rejects when the link is no URL.
 */
export async function handleDeepLink(given: DeepLink): Promise<boolean> {
  const arrived = tryParseURL(toWebForm(given.url));
  const origin = getOrigin(given, arrived);
  setDeeplinkSessionId(origin.sessionId);
  trackDeeplinkReceived(given.url, origin, getUtmParams(arrived));
  if (!arrived) throw new Error('Malformed URL in handleDeepLink');

  const arrival = startArrival();
  const link = await arrival.wait(resolveAppBannerLink(arrived));
  // Asked first, because the click-tracking host is a sub-domain of the product's.
  const isIterable = link.host === DEEP_LINK_HOST.iterable;
  const url = isIterable ? await arrival.wait(followToProductPage(link)) : acceptProductPage(link);
  if (!url) {
    arrival.drop();
    trackDeeplinkDropped({ ...origin, reason: isIterable ? 'iterable_unresolved' : 'unknown_host' });
    if (getDeeplinkSessionId() === origin.sessionId) setDeeplinkSessionId(null);
    return false;
  }

  const authenticated = isMyAccountPath(url) ? await arrival.wait(resolveLoggedIn(origin)) : undefined;
  if (!arrival.isWanted()) return true;

  const product = {
    url,
    isIterable,
    authenticated,
    search_source: origin.searchSource,
    feature: origin.feature,
  };
  navigateDeepLink(product, arrival);
  return true;
}

/** Opens what the user was looking at before installing the app, and answers whether there was anything. */
export async function openDeferredLink(): Promise<boolean> {
  const isStillThere = rememberPlace();
  const link = await resolveDeferredLink();
  // The look-up can take seconds.
  if (!link || !isStillThere()) return false;
  return handleDeepLink({ url: link.url, context_dim_1: link.token, feature: APP_INSTALL_BANNER_FEATURE });
}
