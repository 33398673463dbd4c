import type { DocumentNode, FetchPolicy } from '@apollo/client';

import { notify, notifyFailure } from '@/design-system/toast';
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
import { getSignedInUserId, mapPermissionsToConsent } from '@/services/current-user';
import { client, getErrorKind, watchSession } from '@/services/network';
import { fetchProperty, isMyHomeRelationship } from '@/services/property';
import { logger, type LogContext } from '@/utils/logger';

import { getConsent, NO_CONSENT, PropertyConsentType, type PropertyConsent } from './consent';
import { showHome } from './show-home';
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
const UNSET_RELATIONSHIP = 'unset-property-relationship';

const REPORTS = {
  [TRACK_PROPERTY]: { eventName: 'Track Property Success', heading: 'Property added' },
  [PERMISSIONS]: { eventName: 'Update Tracked Property', heading: 'Property alerts updated' },
  [RELATIONSHIP]: { eventName: 'Edit Property Relationship', heading: 'Property relationship updated' },
  [UNSET_RELATIONSHIP]: { eventName: 'Edit Property Relationship', heading: 'Property removed' },
};

/** Not joined to a request that is under way, which would bring the state before the save. */
function refetch(query: DocumentNode, variables?: Record<string, unknown>) {
  const context = { queryDeduplication: false };
  return client.query({ query, variables, fetchPolicy: 'network-only', context });
}

/** The save stands even if it cannot be read back, so that is no failure to tell the user of. */
async function hasRefetched(refetches: Promise<unknown>[]): Promise<boolean> {
  const failure = (await Promise.allSettled(refetches)).find((result) => result.status === 'rejected');
  if (failure) logger.warning('Could not reload a tracked property', { kind: getErrorKind(failure.reason) });
  return !failure;
}

function reportFailure(error: unknown, context: LogContext): void {
  if (error instanceof Error) logger.error(error.message, context);
  logger.captureException(error);
  notifyFailure();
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

/** Tracks a property, or changes its relationship or alerts. Never rejects; true once it is stored. */
export async function updatePermissions(update: PermissionsUpdate): Promise<boolean> {
  const { type, uprn, relationship, consent = NO_CONSENT, multiConsentText, fetchPolicy } = update;
  const hasSessionEnded = watchSession();
  const { push, email } = getConsent({ multiConsentText });
  const consents = {
    push: { ...push, hasConsented: consent.pushNotification },
    email: { ...email, hasConsented: consent.emailNotification },
  };

  try {
    const property = (await fetchProperty({ uprn, fetchPolicy }))?.property;
    if (!property) return false;

    const { data } = await client.mutate({
      mutation: SAVE_TRACKED_PROPERTY_MUTATION,
      variables: { trackedProperty: { uprn, relationship, consents } },
      optimisticResponse: { saveTrackedProperty: true },
      update: property.trackedProperty?.isTracked
        ? undefined
        : updateCache({
            operation: 'track-property',
            userId: getSignedInUserId(),
            property,
            relationship,
            consent,
          }),
    });
    if (!data?.saveTrackedProperty) {
      throw new Error('Mutation [ saveTrackedProperty ] completed but returned false');
    }

    const isFresh = await hasRefetched([
      refetch(Property, { uprn }),
      type === PERMISSIONS
        ? refetch(GET_TRACKED_PROPERTIES)
        : refetch(GET_USER_WITH_LISTS, { offset: 0, limit: 1 }),
    ]);
    if (hasSessionEnded()) return false;
    if (!isFresh) {
      const stored = relationship === undefined ? property.trackedProperty?.relationship : relationship;
      writeTracking(client.cache, uprn, { relationship: stored, consent });
    }
    reportSuccess(update, property);
    return true;
  } catch (error) {
    if (!hasSessionEnded()) reportFailure(error, { uprn, relationship, consents });
    return false;
  }
}

/** Never rejects; true once the property is no longer tracked. The caller sends the event. */
export async function unTrackProperty(uprn: string): Promise<boolean> {
  const hasSessionEnded = watchSession();
  try {
    const { data } = await client.mutate({
      mutation: DELETE_TRACKED_PROPERTY_MUTATION,
      variables: { uprn },
      update: updateCache({ operation: 'untrack-property', userId: getSignedInUserId(), uprn }),
    });
    if (!data?.deleteTrackedProperty) {
      throw new Error('Mutation [ deleteTrackedProperty ] completed but returned false');
    }

    const isFresh = await hasRefetched([refetch(Property, { uprn })]);
    if (hasSessionEnded()) return false;
    if (!isFresh) writeTracking(client.cache, uprn, null);
    notify({ type: 'success', heading: 'Property untracked' });
    return true;
  } catch (error) {
    if (!hasSessionEnded()) reportFailure(error, { uprn });
    return false;
  }
}
