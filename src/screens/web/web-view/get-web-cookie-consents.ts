import { getCachedAttAuthorisationStatus } from '@/services/analytics';
import type { CookieConsent } from '@/services/cookie-consent';

/** The user's choices as the site's own cookie banner would have stored them. */
export function getWebCookieConsents({ advertising, personalised }: CookieConsent): string {
  const mayTrack = getCachedAttAuthorisationStatus();

  const categories = [
    // Necessary cookies cannot be refused.
    { id: 1, consentGiven: true },
    { id: 3, consentGiven: advertising && mayTrack },
    { id: 4, consentGiven: personalised && mayTrack },
  ];
  const consent = { apiVersion: 1, stored: false, date: new Date().toUTCString(), categories };
  return JSON.stringify({
    schemaVersion: 4,
    content: { brand: 1, consentSelected: true, consents: [consent] },
  });
}
