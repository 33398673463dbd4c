import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { allowsPersonalAds, getCookieConsent } from '@/services/cookie-consent';
import { logger } from '@/utils/logger';

import { getCachedAttAuthorisationStatus } from './tracking-authorisation';

function sendConsent(isAdvertisingAllowed: boolean): Promise<void> {
  return firebaseAnalyticsClient.setConsent({
    analytics_storage: true,
    ad_personalization: isAdvertisingAllowed,
    ad_storage: isAdvertisingAllowed,
    ad_user_data: isAdvertisingAllowed,
    personalization_storage: isAdvertisingAllowed,
  });
}

/** What holds until the user has chosen. */
export function setDefaultAnalyticsConsent(): Promise<void> {
  return sendConsent(false);
}

export async function setCookiePreferencesForAnalytics(): Promise<void> {
  try {
    await sendConsent(allowsPersonalAds(getCookieConsent()) && getCachedAttAuthorisationStatus());
  } catch (error) {
    logger.captureException(error, { step: 'analytics consent' });
  }
}
