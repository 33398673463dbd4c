export const PropertyConsentType = {
  TRACK_PROPERTY: 'track-property',
  PERMISSIONS: 'update-property-permissions',
  RELATIONSHIP: 'update-property-relationship',
} as const;

export type PropertyConsentType = (typeof PropertyConsentType)[keyof typeof PropertyConsentType];

/** The alerts that the user wants for one property. */
export type PropertyConsent = { pushNotification: boolean; emailNotification: boolean };

/** The switches that the user has touched. Alerts as they stand are no such change, and don't compile as one. */
export type AlertChanges = { email?: boolean; push?: boolean };

export const NO_CONSENT: PropertyConsent = { pushNotification: false, emailNotification: false };

const COMBINED = {
  consentId: '7',
  consentText:
    "You'll get a monthly valuation, plus updates about this property and local area. Full details in our privacy notice.",
};

const BY_CHANNEL = {
  push: {
    consentId: '4',
    consentText: 'Get push notification updates about this property and the local area',
  },
  email: { consentId: '1', consentText: 'Get email updates about this property and the local area' },
};

/** A consent is stored with its wording: one sentence for both channels, or one for each. */
export function getConsent({ multiConsentText = false }: { multiConsentText?: boolean } = {}) {
  return multiConsentText ? { push: COMBINED, email: COMBINED } : BY_CHANNEL;
}
