import { identifyUser, trackEvent, type Taxonomy, type UserIds } from '@/services/analytics';
import { setCookieConsent, type CookieConsent } from '@/services/cookie-consent';
import { delay } from '@/utils/async';

/** Analytics goes first, but what is slow there must not keep the user from the next screen. */
const ANALYTICS_WAIT_MS = 1000;

/**
 * Stores the choice and tells analytics, which reads the stored value. Analytics keeps the consents with the user's
 * ids, so it waits for those.
 */
export async function saveConsent(
  { personalised, advertising }: Omit<CookieConsent, 'necessary'>,
  screenTaxonomy: Taxonomy,
  pendingUser: Promise<UserIds | null | undefined>,
): Promise<void> {
  setCookieConsent({ necessary: true, personalised, advertising });

  await Promise.race([pendingUser.then(identifyUser), delay(ANALYTICS_WAIT_MS)]);
  trackEvent({
    eventName: 'Save Privacy Settings',
    taxonomy: { ...screenTaxonomy, personalised, advertising },
  });
}
