import { identifyUser, trackEvent, type Taxonomy, type UserIds } from '@/services/analytics';
import { setCookieConsent, type CookieConsent } from '@/services/cookie-consent';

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

  await identifyUser(await pendingUser);
  trackEvent({
    eventName: 'Save Privacy Settings',
    taxonomy: { ...screenTaxonomy, personalised, advertising },
  });
}
