import type { FetchPolicy } from '@apollo/client';

import { notify } from '@/design-system/toast';
import {
  DELETE_TRACKED_PROPERTY_MUTATION,
  GET_TRACKED_PROPERTIES,
  GET_USER_WITH_LISTS,
  Property,
  SAVE_TRACKED_PROPERTY_MUTATION,
  type PropertyListItemFragment,
  type TrackedPropertyRelationship,
} from '@/graphql';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { getSignedInUserId, mapPermissionsToConsent, showHome } from '@/services/current-user';
import { askAfresh, client, getErrorKind, send, watchSession } from '@/services/network';
import { fetchProperty, isMyHomeRelationship } from '@/services/property';
import { logger } from '@/utils/logger';

import { getConsent, NO_CONSENT, PropertyConsentType, type PropertyConsent } from './consent';
import { updateCache, writeTracking } from './update-cache';

export type PermissionsUpdate = {
  type: PropertyConsentType;
  uprn: string;
  analytics: Taxonomy;
  /** Without one both alerts go off. */
  consent?: PropertyConsent;
  /** Null leaves the property without one; left out, it is not sent. */
  relationship?: TrackedPropertyRelationship | null;
  /** The user was shown the one sentence that covers both channels. */
  multiConsentText?: boolean;
  /** For reading the property before the save. */
  fetchPolicy?: FetchPolicy;
  /** Silences the success toast only. */
  suppressNotification?: boolean;
};

const { TRACK_PROPERTY, PERMISSIONS, RELATIONSHIP } = PropertyConsentType;
const SESSION_ENDED = 'The session ended before a tracked property was read back';
const UNSET_RELATIONSHIP = 'unset-property-relationship';

const REPORTS = {
  [TRACK_PROPERTY]: { eventName: 'Track Property Success', heading: 'Property added' },
  [PERMISSIONS]: { eventName: 'Update Tracked Property', heading: 'Property alerts updated' },
  [RELATIONSHIP]: { eventName: 'Edit Property Relationship', heading: 'Property relationship updated' },
  [UNSET_RELATIONSHIP]: { eventName: 'Edit Property Relationship', heading: 'Property removed' },
} as const;

/** The save stands even if it cannot be read back, so that is no failure to tell the user of. */
async function hasRefetched(refetches: Promise<unknown>[]): Promise<boolean> {
  const failure = (await Promise.allSettled(refetches)).find((result) => result.status === 'rejected');
  if (failure) logger.warning('Could not reload a tracked property', { kind: getErrorKind(failure.reason) });
  return !failure;
}

function getReportedType({ type, relationship }: PermissionsUpdate, wasTracked: boolean) {
  if (type === TRACK_PROPERTY && wasTracked) return PERMISSIONS;
  return type === RELATIONSHIP && !relationship ? UNSET_RELATIONSHIP : type;
}

/** `property` is the record as it was before the save. */
function reportSuccess(update: PermissionsUpdate, property: PropertyListItemFragment): void {
  const { uprn, analytics, relationship, consent = NO_CONSENT } = update;
  const type = getReportedType(update, Boolean(property.trackedProperty?.isTracked));
  const before = mapPermissionsToConsent(property.trackedProperty?.permissions?.ids);
  // These name what this save switched on, not what is on.
  const pushEnabled = consent.pushNotification && !before.pushNotification;
  const emailEnabled = consent.emailNotification && !before.emailNotification;

  if (pushEnabled) {
    trackEvent({
      eventName: 'Module Interaction',
      eventCategory: 'push_notification_permission',
      eventLabel: 'notifications_enabled',
      eventAction: 'click',
    });
  }
  const propertyRelationship = relationship?.toLowerCase() ?? null;
  trackEvent({
    eventName: REPORTS[type].eventName,
    uprn: property.uprn,
    taxonomy: { ...analytics, propertyRelationship, pushEnabled, emailEnabled },
  });
  if ((type === TRACK_PROPERTY || type === PERMISSIONS) && isMyHomeRelationship(relationship)) {
    showHome(uprn);
  }
  if (!update.suppressNotification) notify({ type: 'success', heading: REPORTS[type].heading });
}

/** Tracks a property, or changes its relationship or alerts. Rejects unless that is stored. */
export async function updatePermissions(update: PermissionsUpdate): Promise<void> {
  const { type, uprn, relationship, consent = NO_CONSENT, multiConsentText, fetchPolicy } = update;
  const hasSessionEnded = watchSession();
  const { push, email } = getConsent({ multiConsentText });
  const consents = {
    push: { ...push, hasConsented: consent.pushNotification },
    email: { ...email, hasConsented: consent.emailNotification },
  };

  const property = (await fetchProperty({ uprn, fetchPolicy }))?.property;
  if (!property) throw new Error(`There is no property ${uprn}`);

  logger.info('Saving a tracked property', { uprn, relationship, consents });
  await send(
    SAVE_TRACKED_PROPERTY_MUTATION,
    { trackedProperty: { uprn, relationship, consents } },
    {
      update: property.trackedProperty?.isTracked
        ? undefined
        : updateCache({
            operation: 'track-property',
            userId: getSignedInUserId(),
            property,
            relationship,
            consent,
          }),
    },
  );

  const isFresh = await hasRefetched([
    askAfresh({ query: Property, variables: { uprn } }),
    type === PERMISSIONS
      ? askAfresh({ query: GET_TRACKED_PROPERTIES })
      : askAfresh({ query: GET_USER_WITH_LISTS, variables: { offset: 0, limit: 1 } }),
  ]);
  if (hasSessionEnded()) throw new Error(SESSION_ENDED);
  if (!isFresh) {
    const stored = relationship === undefined ? property.trackedProperty?.relationship : relationship;
    writeTracking(client.cache, uprn, { relationship: stored, consent });
  }
  reportSuccess(update, property);
}

/** Rejects unless the property is no longer tracked. The caller sends the event. */
export async function unTrackProperty(uprn: string): Promise<void> {
  const hasSessionEnded = watchSession();
  await send(
    DELETE_TRACKED_PROPERTY_MUTATION,
    { uprn },
    { update: updateCache({ operation: 'untrack-property', userId: getSignedInUserId(), uprn }) },
  );

  const isFresh = await hasRefetched([askAfresh({ query: Property, variables: { uprn } })]);
  if (hasSessionEnded()) throw new Error(SESSION_ENDED);
  if (!isFresh) writeTracking(client.cache, uprn, null);
  notify({ type: 'success', heading: 'Property untracked' });
}
