import { notify } from '@/design-system/toast';
import { rememberPlace } from '@/features/common/place';
import {
  DELETE_TRACKED_PROPERTY_MUTATION,
  GET_TRACKED_PROPERTIES,
  GET_USER_WITH_LISTS,
  Property,
  SAVE_TRACKED_PROPERTY_MUTATION,
} from '@/graphql';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { getSignedInUserId } from '@/services/current-user';
import { askAfresh, client, getErrorKind, send, watchSession } from '@/services/network';
import { changeHome, getAddressLine, type Home } from '@/services/property';
import { logger } from '@/utils/logger';

import { getConsent, PropertyConsentType } from './consent';
import { getWantedTracking, readTracking, type Tracking, type TrackingChange } from './tracking-changes';
import { updateCache, writeTracking } from './update-cache';

const { TRACK_PROPERTY, PERMISSIONS, RELATIONSHIP } = PropertyConsentType;

export type PermissionsUpdate = TrackingChange & {
  uprn: string;
  analytics: Taxonomy;
  /** Silences the success toast only. */
  suppressNotification?: boolean;
};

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

function getReportedType(update: PermissionsUpdate, wasTracked: boolean) {
  if (update.type === TRACK_PROPERTY && wasTracked) return PERMISSIONS;
  return update.type === RELATIONSHIP && !update.relationship ? UNSET_RELATIONSHIP : update.type;
}

type Report = { before: Tracking; stored: Tracking; about: string | undefined };

function reportSuccess(update: PermissionsUpdate, { before, stored, about }: Report): void {
  const { relationship, consent } = stored;
  const { uprn, analytics, suppressNotification } = update;
  const { eventName, heading } = REPORTS[getReportedType(update, before.isTracked)];
  // These name what this save switched on, not what is on.
  const pushEnabled = consent.pushNotification && !before.consent.pushNotification;
  const emailEnabled = consent.emailNotification && !before.consent.emailNotification;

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
    eventName,
    uprn,
    taxonomy: { ...analytics, propertyRelationship, pushEnabled, emailEnabled },
  });
  if (!suppressNotification) notify({ type: 'success', heading, text: about });
}

/**
 * Called at the press, it gives the words for a toast that may be read as another home's by then. After a removal it
 * always would: the next home takes the place.
 */
function nameHome(): (home: Home) => string | undefined {
  const isStillThere = rememberPlace();
  return ({ address }) => (isStillThere() ? undefined : getAddressLine(address));
}

const removeFromLists = (uprn: string) =>
  updateCache({ operation: 'untrack-property', userId: getSignedInUserId(), uprn });

async function storeTracking(
  update: PermissionsUpdate,
  held: Home,
  getName: ReturnType<typeof nameHome>,
): Promise<'stored' | 'not-tracked'> {
  const { uprn, type } = update;
  const hasSessionEnded = watchSession();
  const before = readTracking(held);
  if (!before.isTracked && type !== TRACK_PROPERTY) {
    removeFromLists(uprn)(client.cache);
    notify({
      type: 'info',
      heading: 'You no longer track this property',
      text: getAddressLine(held.address),
    });
    return 'not-tracked';
  }

  const stored = getWantedTracking(update, before);
  const { relationship, consent } = stored;
  const { push, email } = getConsent({ multiConsentText: type === TRACK_PROPERTY });
  const consents = {
    push: { ...push, hasConsented: consent.pushNotification },
    email: { ...email, hasConsented: consent.emailNotification },
  };
  logger.info('Saving a tracked property', { uprn, relationship, consents });
  const addition = { property: held, relationship, consent };
  await send(
    SAVE_TRACKED_PROPERTY_MUTATION,
    { trackedProperty: { uprn, relationship, consents } },
    {
      update: before.isTracked
        ? undefined
        : updateCache({ operation: 'track-property', userId: getSignedInUserId(), ...addition }),
    },
  );

  const isFresh = await hasRefetched([
    askAfresh({ query: Property, variables: { uprn } }),
    type === PERMISSIONS
      ? askAfresh({ query: GET_TRACKED_PROPERTIES })
      : askAfresh({ query: GET_USER_WITH_LISTS, variables: { offset: 0, limit: 1 } }),
  ]);
  if (hasSessionEnded()) throw new Error(SESSION_ENDED);
  if (!isFresh) writeTracking(client.cache, uprn, { relationship, consent });
  const isRemoved = type === RELATIONSHIP && !relationship;
  reportSuccess(update, { before, stored, about: isRemoved ? getAddressLine(held.address) : getName(held) });
  return 'stored';
}

/**
 * Tracks a property, or changes its relationship or alerts. Rejects unless that is stored. A home that the user no
 * longer tracks is not tracked again by a change: they are told so, and the answer says it.
 */
export function updatePermissions(update: PermissionsUpdate) {
  const getName = nameHome();
  return changeHome(update.uprn, (held) => storeTracking(update, held, getName));
}

/** Rejects unless the property is no longer tracked. The caller sends the event. */
export function unTrackProperty(uprn: string): Promise<void> {
  return changeHome(uprn, async (held) => {
    const hasSessionEnded = watchSession();
    if (readTracking(held).isTracked) {
      await send(DELETE_TRACKED_PROPERTY_MUTATION, { uprn }, { update: removeFromLists(uprn) });
      const isFresh = await hasRefetched([askAfresh({ query: Property, variables: { uprn } })]);
      if (hasSessionEnded()) throw new Error(SESSION_ENDED);
      if (!isFresh) writeTracking(client.cache, uprn, null);
    } else {
      removeFromLists(uprn)(client.cache);
    }
    notify({ type: 'success', heading: 'Property untracked', text: getAddressLine(held.address) });
  });
}
