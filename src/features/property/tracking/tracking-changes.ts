import type { HomeTrackingFragment, TrackedPropertyRelationship } from '@/graphql';
import { mapPermissionsToConsent } from '@/services/current-user';
import { isMyHomeRelationship } from '@/services/property';

import { NO_CONSENT, PropertyConsentType, type AlertChanges, type PropertyConsent } from './consent';

/** Only what the user has chosen. The rest stays as the server has it. */
export type TrackingChange =
  | {
      type: typeof PropertyConsentType.TRACK_PROPERTY;
      /** Null for a user who has not said what the home is to them. */
      relationship: TrackedPropertyRelationship | null;
      /** Adds the home to the user's own. */
      isMyHome?: boolean;
      /** The alerts that the screen promises. They are turned on for a home that is tracked already, too. */
      consent: PropertyConsent;
    }
  | { type: typeof PropertyConsentType.PERMISSIONS; alerts: AlertChanges }
  /** Null removes the home from the user's own, and ends its alerts. */
  | { type: typeof PropertyConsentType.RELATIONSHIP; relationship: TrackedPropertyRelationship | null };

export type Tracking = {
  isTracked: boolean;
  relationship: TrackedPropertyRelationship | null;
  consent: PropertyConsent;
};

export const readTracking = ({ trackedProperty }: HomeTrackingFragment): Tracking => ({
  isTracked: trackedProperty?.isTracked ?? false,
  relationship: trackedProperty?.relationship ?? null,
  consent: mapPermissionsToConsent(trackedProperty?.permissions?.ids),
});

/** What the user has chosen, laid over what the server holds. */
export function getWantedTracking(change: TrackingChange, held: Tracking): Tracking {
  switch (change.type) {
    case PropertyConsentType.TRACK_PROPERTY: {
      const { relationship, consent } = change;
      if (!held.isTracked) return { isTracked: true, relationship, consent };
      // A landlord who adds a home that they let stays its landlord.
      const isOwn = change.isMyHome && isMyHomeRelationship(held.relationship);
      return {
        isTracked: true,
        relationship: isOwn ? held.relationship : (relationship ?? held.relationship),
        // Push is missing from `consent` where this phone allows no notifications. Other phones may still get them.
        consent: {
          emailNotification: consent.emailNotification || held.consent.emailNotification,
          pushNotification: consent.pushNotification || held.consent.pushNotification,
        },
      };
    }
    case PropertyConsentType.PERMISSIONS: {
      const { email, push } = change.alerts;
      const { emailNotification, pushNotification } = held.consent;
      return {
        ...held,
        consent: {
          emailNotification: email ?? emailNotification,
          pushNotification: push ?? pushNotification,
        },
      };
    }
    case PropertyConsentType.RELATIONSHIP: {
      const { relationship } = change;
      return { ...held, relationship, consent: relationship ? held.consent : NO_CONSENT };
    }
  }
}
