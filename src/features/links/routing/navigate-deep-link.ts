import { openSignIn } from '@/features/account/sign-in-first';
import { startArrival, type Arrival } from '@/features/common/arrival';
import {
  getDeeplinkSessionId,
  getDeepLinkTrackingUrlFields,
  trackDeepLinkOpenEvent,
  trackLinkStep,
} from '@/features/links/events';
import { mapURLtoScreen, navigate, reset, SCREEN } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { isSignedIn, showHome } from '@/services/current-user';
import { logger } from '@/utils/logger';
import { tryParseURL } from '@/utils/url';

import { DESTINATIONS, HOME_TABS } from './destinations';
import { openLinkedSearch } from './open-linked-search';

type ProductLink = {
  url: string;
  isIterable?: boolean;
  /** When it is left out, what the phone knows of the user decides. */
  authenticated?: boolean;
  search_source?: string;
  feature?: string;
};

export function isMyAccountPath(url: string): boolean {
  return /^\/myaccount(\/|$)/.test(tryParseURL(url)?.pathname ?? '');
}

function openRemortgageQuestion(uprn: string): void {
  trackEvent({
    eventName: 'Module Shown',
    eventCategory: 'my_home_returning_remortgage_question',
    eventAction: 'module_shown',
    eventLabel: 'remortgage_question',
    uprn,
    taxonomy: { screen: 'remortgageDataCapture', section: 'my_home', activity: 'remortgage_data_capture' },
  });
  navigate(SCREEN.REMORTGAGE_DATA_CAPTURE, { uprn, isDeepLink: true });
}

/**
 * Opens a link of the web site: its screen with a tab below, sign-in first for an account page, or Search
 * Home when it has no screen. The host is not tested, so links from outside go to `handleDeepLink`.
 * Throws on what is no URL.
 */
export function navigateDeepLink(link: ProductLink, underWay?: Arrival): void {
  const { url, isIterable = true, authenticated, search_source, feature } = link;
  const type = isIterable ? 'iterable' : 'organic';
  const origin = {
    sessionId: getDeeplinkSessionId() ?? 'unknown',
    searchSource: feature ?? search_source ?? type,
    feature,
  };
  const match = mapURLtoScreen(url);
  const arrival = underWay ?? startArrival();

  if (isMyAccountPath(url) && !(authenticated ?? isSignedIn())) {
    trackLinkStep('Deeplink Auth Required', origin, { screen_name: 'myaccount' });
    arrival.open(() => openSignIn({ type: 'navigate-to-post-auth-deep-link', url }));
    return;
  }

  if (!match) {
    trackLinkStep('Deeplink Unmatched', origin);
    arrival.open(() => reset(HOME_TABS));
    return;
  }

  trackLinkStep('Deeplink Matched', origin, getDeepLinkTrackingUrlFields(url));
  logger.info('navigateDeepLink screen match', { url, isIterable });
  const { screen, params, fullPath } = match;
  const groups = params.slice(1);

  if (screen === 'SEARCH_RESULTS') {
    void openLinkedSearch({ url, path: decodeURIComponent(fullPath), origin, arrival });
  } else if (screen === 'REMORTGAGE_DATA') {
    arrival.open(() => openRemortgageQuestion(groups[0] ?? ''));
  } else {
    const { routes, openEvent, myHomeUprn } = DESTINATIONS[screen]({ url, groups });
    const source = { ...origin, screenName: screen };
    arrival.open(() => {
      if (myHomeUprn) showHome(myHomeUprn);
      if (openEvent) trackDeepLinkOpenEvent({ type, source, ...openEvent, url });
      reset(...routes);
    });
  }
}
