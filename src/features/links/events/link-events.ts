import { trackEvent, type TaxonomyOf } from '@/services/analytics';
import { logger } from '@/utils/logger';
import { getFirstPathSegment, tryParseURL } from '@/utils/url';

/** Which link an event is about, and how it came. */
export type LinkOrigin = { sessionId: string; searchSource: string; feature?: string };

const EVENT_ACTIONS = {
  'Deeplink Received': 'deeplink_received',
  'Deeplink Resolved': 'deeplink_resolved',
  'Deeplink Auth Required': 'deeplink_auth_required',
  'Deeplink Matched': 'deeplink_matched',
  'Deeplink Unmatched': 'deeplink_unmatched',
  'Deeplink Dropped': 'deeplink_dropped',
};

type Step = keyof typeof EVENT_ACTIONS;
type StepFields = TaxonomyOf<Step>;

export type FailureReason =
  'auth_check_failed' | 'banner_unresolved' | 'iterable_unresolved' | 'unknown_host' | 'search_results_error';

const UTM_KEYS = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_term', 'utm_content'];

function track(step: Step, taxonomy: StepFields): void {
  trackEvent({ eventName: step, eventCategory: 'navigation', eventAction: EVENT_ACTIONS[step], taxonomy });
}

export function trackLinkStep(step: Step, origin: LinkOrigin, fields?: StepFields): void {
  const { sessionId, searchSource, feature } = origin;
  track(step, {
    context_dim_1: sessionId,
    search_source: searchSource,
    ...(feature && { feature }),
    ...fields,
  });
}

export function getDeepLinkTrackingUrlFields(url: string) {
  const parsed = tryParseURL(url);
  return { deeplinkUrl: parsed?.pathname ?? url, deeplinkQuery: parsed?.search.slice(1) ?? '' };
}

export function trackDeeplinkReceived(url: string, origin: LinkOrigin, fields?: StepFields): void {
  trackLinkStep('Deeplink Received', origin, {
    ...getDeepLinkTrackingUrlFields(url),
    page_path_level_1: getFirstPathSegment(tryParseURL(url)),
    ...fields,
  });
}

export function trackDeeplinkDropped({ reason, ...origin }: LinkOrigin & { reason: FailureReason }): void {
  trackLinkStep('Deeplink Dropped', origin, { failure_reason: reason });
}

/** Reports a link that the messaging client has handed over. */
export function trackIterableDeeplinkResolved(url: string): void {
  const parsed = tryParseURL(url);
  if (!parsed) {
    logger.error('Malformed URL in trackIterableDeeplinkResolved', { url });
    return;
  }
  const campaign = [...parsed.searchParams].filter(([key, value]) => UTM_KEYS.includes(key) && value);
  track('Deeplink Resolved', {
    search_source: 'iterable',
    page_path_level_1: getFirstPathSegment(parsed),
    ...Object.fromEntries(campaign),
  });
}
