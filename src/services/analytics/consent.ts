import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { REACTIVE_VARIABLE } from '@/services/network';
import { logger } from '@/utils/logger';

import { getCachedAttAuthorisationStatus } from './tracking-authorisation';

export function getCookieConsent(): { advertising: boolean; personalised: boolean } {
  const preferences = REACTIVE_VARIABLE.cookiePreferences();
  return { advertising: preferences?.advertising === true, personalised: preferences?.personalised === true };
}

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
    const { advertising, personalised } = getCookieConsent();
    await sendConsent(advertising && personalised && getCachedAttAuthorisationStatus());
  } catch (error) {
    logger.captureException(error, { step: 'analytics consent' });
  }
}
