import { DEEP_LINK_HOST } from '@/config';
import { startArrival } from '@/features/common/arrival';
import { rememberWhereabouts } from '@/features/common/whereabouts';
import {
  getDeeplinkSessionId,
  setDeeplinkSessionId,
  trackDeeplinkDropped,
  trackDeeplinkReceived,
  type FailureReason,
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
import { isInRootStack, SCREEN } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { whenInternetReachable } from '@/platform/system/network-status';
import { fetchUser } from '@/services/current-user';
import { resolveIterableTrackingUrl } from '@/services/messaging';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';
import { tryParseURL } from '@/utils/url';

import { getSearchSource, isProductLink, toWebForm } from './hosts';
import { tellLostLink } from './tell-lost-link';

type DeepLink = {
  url: string;
  search_source?: string;
  /** The id that all events of this link carry. */
  context_dim_1?: string;
  feature?: string;
};

const SIGN_IN_CHECK_TIMEOUT_MS = 3000;
const UTM_KEYS = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content'];

function getOrigin(deepLink: DeepLink, link: URL | null): LinkOrigin {
  const feature =
    deepLink.feature ?? (link && isAppBannerLink(link) ? APP_INSTALL_BANNER_FEATURE : undefined);
  return {
    sessionId: deepLink.context_dim_1 ?? (link && getAppBannerToken(link)) ?? randomUUID(),
    searchSource: feature ?? deepLink.search_source ?? getSearchSource(link),
    feature,
  };
}

function getUtmParams(link: URL | null) {
  return Object.fromEntries(UTM_KEYS.map((key) => [key, link?.searchParams.get(key) ?? null]));
}

/** Undefined when the server does not answer in time. */
async function resolveLoggedIn(origin: LinkOrigin): Promise<boolean | undefined> {
  const answer = await withTimeout(fetchUser(), SIGN_IN_CHECK_TIMEOUT_MS).catch(() => undefined);
  if (answer) return answer.user.loggedIn;

  logger.error('Deep link auth resolution failed');
  trackDeeplinkDropped({ ...origin, reason: 'auth_check_failed' });
  return undefined;
}

type Page = { url?: string; isIterable?: boolean; failure?: FailureReason };

async function followTrackingLink(link: URL): Promise<Page> {
  const resolvedIterableUrl = await resolveIterableTrackingUrl(link.href);
  const page = resolvedIterableUrl ? new URL(toWebForm(resolvedIterableUrl)) : null;
  if (page && isProductLink(page)) return { url: page.href, isIterable: true };

  const rawUrl = link.href;
  logger.info('Iterable tracking URL did not resolve to a quarvo host', { rawUrl, resolvedIterableUrl });
  return { failure: 'iterable_unresolved' };
}

/** The page of the product that a link stands for. */
async function findPage(arrivedLink: URL): Promise<Page> {
  // An offline start shows its notice until there is a network. A link that is pressed meanwhile waits too.
  if (isInRootStack(SCREEN.NETWORK_ISSUE_SCREEN)) await whenInternetReachable();
  const link = await resolveAppBannerLink(arrivedLink);
  // Unresolved, it opens the home page. That is right at start-up, but would interrupt a user who is in the app.
  if (!link) {
    return { failure: 'banner_unresolved', url: isInRootStack(SCREEN.SPLASH) ? arrivedLink.href : undefined };
  }
  // Asked first, because the click-tracking host is a sub-domain of the product's.
  if (link.host === DEEP_LINK_HOST.iterable) return followTrackingLink(link);
  if (isProductLink(link)) return { url: link.href };

  logger.info('Deep link did not match any known hosts', { url: link.href, host: link.host });
  return { failure: 'unknown_host' };
}

/**
 * Every link from outside the app comes in here. Answers whether it leads to a page; if not, the user stays
 * where they are. Rejects when the link is no URL.
 */
export async function handleDeepLink(deepLink: DeepLink): Promise<boolean> {
  const link = tryParseURL(toWebForm(deepLink.url));
  const origin = getOrigin(deepLink, link);
  setDeeplinkSessionId(origin.sessionId);
  trackDeeplinkReceived(deepLink.url, origin, getUtmParams(link));
  if (!link) throw new Error('Malformed URL in handleDeepLink');

  const arrival = startArrival();
  const { url, isIterable = false, failure } = await arrival.wait(findPage(link));
  if (failure) {
    trackDeeplinkDropped({ ...origin, reason: failure });
    if (arrival.isWanted()) tellLostLink();
  }
  if (!url) {
    arrival.drop();
    if (getDeeplinkSessionId() === origin.sessionId) setDeeplinkSessionId(null);
    return false;
  }

  const authenticated = isMyAccountPath(url) ? await arrival.wait(resolveLoggedIn(origin)) : undefined;
  // The user has given up waiting, or a newer link has come.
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
  const isStillThere = rememberWhereabouts();
  const link = await resolveDeferredLink();
  // The look-up can take seconds.
  if (!link || !isStillThere()) return false;
  return handleDeepLink({ url: link.url, context_dim_1: link.token, feature: APP_INSTALL_BANNER_FEATURE });
}
