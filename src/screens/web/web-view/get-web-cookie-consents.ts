import { getCachedAttAuthorisationStatus } from '@/services/analytics';
import type { CookieConsent } from '@/services/network';

/** The user's choices as the site's own cookie banner would have stored them. */
export function getWebCookieConsents(preferences?: CookieConsent): string {
  const { necessary = true, advertising = false, personalised = false } = preferences ?? {};
  const mayTrack = getCachedAttAuthorisationStatus();

  const categories = [
    { id: 1, consentGiven: necessary },
    { id: 3, consentGiven: advertising && mayTrack },
    { id: 4, consentGiven: personalised && mayTrack },
  ];
  const consent = { apiVersion: 1, stored: false, date: new Date().toUTCString(), categories };
  return JSON.stringify({
    schemaVersion: 4,
    content: { brand: 1, consentSelected: true, consents: [consent] },
  });
}
