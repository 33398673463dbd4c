import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { getCookieConsent } from '@/services/cookie-consent';
import { logger } from '@/utils/logger';

import { setCookiePreferencesForAnalytics } from './consent';

export type UserIds = { userId?: number | null; userUuid?: string | null };

/** Tells both sinks who the user is; without ids they forget the user. Never fails. */
export async function identifyUser({ userId, userUuid }: UserIds): Promise<void> {
  try {
    const { advertising, personalised } = getCookieConsent();
    await firebaseAnalyticsClient.setUserId(userUuid || null);
    await rudderStackClient.identify(userUuid ?? '', {
      user_uuid: userUuid ?? undefined,
      user_id: userId ?? undefined,
      consent_1: true,
      consent_3: advertising,
      consent_4: personalised,
    });
    await setCookiePreferencesForAnalytics();
  } catch (error) {
    logger.captureException(error);
  }
}
