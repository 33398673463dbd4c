import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { getCookieConsent } from '@/services/cookie-consent';
import { logger } from '@/utils/logger';

import { setCookiePreferencesForAnalytics } from './consent';

export type UserIds = { userId?: number | null; userUuid?: string | null };

/**
 * Tells both sinks who the user is, and what they allow. Without a record, as when the server gave no answer, they
 * keep the user they have. Never fails.
 */
export async function identifyUser(user: UserIds | null | undefined): Promise<void> {
  try {
    const { advertising, personalised } = getCookieConsent();
    const { userId, userUuid } = user ?? {};
    if (user) await firebaseAnalyticsClient.setUserId(userUuid || null);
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

/** For the end of a session: an empty id alone leaves the last user's in place. Never fails. */
export async function forgetAnalyticsUser(): Promise<void> {
  await rudderStackClient.forgetUser().catch(logger.captureException);
  await identifyUser({});
}
