/*
 * Sends one event to RudderStack and Firebase, each with a payload built from the same context.
 * The baselayer, the taxonomy and the replay fields are gathered side by side, and if one of them
 * fails, neither sink is called. The two sinks are then switched off separately, one by the block
 * list and the other by the event itself.
 */
import { APP_INFO } from '@/platform/system/device';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { getValue, RemoteConfigurableFeature } from '@/services/remote-config';
import { logger } from '@/utils/logger';

import type { AnalyticsEvent, EventName, Exactly } from './analytics-event';
import { getBaselayer } from './baselayer';
import { snakeCase } from './case-forms';
import { buildFirebaseParameters, buildRudderStackProperties } from './payloads';
import { getSessionReplayProperties } from './replay-properties';
import { getTaxonomy } from './taxonomy';

const BRAND = {
  brand: 'quarvo',
  brand_primary: 'quarvo',
  platform: 'mobile-app',
  os: 'android',
  country_code: 'gb',
  build_version: String(APP_INFO.buildNumber),
};

/** For the few callers that must know when the event has gone; they own its failure. */
export async function trackEventAsync<Name extends EventName, Given>(
  event: AnalyticsEvent<Name> & Exactly<Name, Given>,
): Promise<void> {
  const mortgageProvider = getValue(RemoteConfigurableFeature.MORTGAGE_PROVIDER_INFO).name;
  const [baselayer, taxonomy, replay] = await Promise.all([
    getBaselayer(),
    getTaxonomy(event, mortgageProvider),
    getSessionReplayProperties(),
  ]);
  const context = { baselayer, brand: BRAND, taxonomy, replay, mortgageProvider };

  // The list is matched against the name as the caller gives it, 'Viewed Page' and not Firebase's
  // 'viewed_page'.
  if (!getValue(RemoteConfigurableFeature.EVENT_BLOCK_LIST).includes(event.eventName)) {
    // This is not awaited: a failure is logged, and neither holds up Firebase nor reaches the
    // caller.
    rudderStackClient
      .track(event.eventName, buildRudderStackProperties(event, context))
      .catch(logger.captureException);
  }
  if (!event.sendToRudderStackOnly) {
    await firebaseAnalyticsClient.logEvent(
      snakeCase(event.eventName),
      buildFirebaseParameters(event, context),
    );
  }
}

export function trackEvent<Name extends EventName, Given>(
  event: AnalyticsEvent<Name> & Exactly<Name, Given>,
): void {
  trackEventAsync(event).catch(logger.captureException);
}
