import { isReference, type ApolloCache, type Reference } from '@apollo/client';

import { ConsentToPermissionIds } from '@/config';
import {
  USER_TRACKED_PROPERTY,
  type PropertyListItemFragment,
  type TrackedPropertyRelationship,
} from '@/graphql';

import { NO_CONSENT, type PropertyConsent } from './consent';

type TrackedList = { __typename?: string; total?: number; items?: readonly Reference[] };
type ListEdit = (stored: TrackedList | Reference) => TrackedList | Reference;

type Tracking = { relationship?: TrackedPropertyRelationship | null; consent?: PropertyConsent };
type Addition = Tracking & { property: PropertyListItemFragment };

type Change = { userId: number | null | undefined } & (
  ({ operation: 'track-property' } & Addition) | { operation: 'untrack-property'; uprn: string }
);

const itemId = (uprn: string) => `UserTrackedProperty:${JSON.stringify({ property: { uprn } })}`;

function toTrackedProperty(isTracked: boolean, { relationship = null, consent = NO_CONSENT }: Tracking) {
  const ids = [
    ...(consent.pushNotification ? ConsentToPermissionIds.push : []),
    ...(consent.emailNotification ? ConsentToPermissionIds.email : []),
  ];
  return {
    __typename: 'TrackedProperty' as const,
    isTracked,
    relationship,
    permissions: { __typename: 'TrackedPropertyPermissions' as const, ids, hasPermissions: ids.length > 0 },
  };
}

/** `total` counts all tracked properties, not those of this page: further pages are asked for by it. */
function withItems(list: TrackedList, items: readonly Reference[], difference: 1 | -1): TrackedList {
  return { ...list, items, total: Math.max((list.total ?? 0) + difference, items.length) };
}

function addPropertyToUserTrackedPropertiesField(
  cache: ApolloCache,
  { property, ...tracking }: Addition,
): ListEdit {
  const item = cache.writeFragment({
    fragment: USER_TRACKED_PROPERTY,
    fragmentName: 'USER_TRACKED_PROPERTY',
    data: {
      __typename: 'UserTrackedProperty',
      // Left out, it would make every list that selects it incomplete.
      createdAt: null,
      property: { ...property, trackedProperty: toTrackedProperty(true, tracking) },
    },
  });

  return (list) => {
    if (!item || isReference(list) || !list.items) return list;
    const isListed = list.items.some(({ __ref }) => __ref === item.__ref);
    return isListed ? list : withItems(list, [item, ...list.items], 1);
  };
}

function removePropertyFromUserTrackedPropertiesField(uprn: string): ListEdit {
  return (list) => {
    if (isReference(list) || !list.items) return list;
    const others = list.items.filter(({ __ref }) => __ref !== itemId(uprn));
    return withItems(list, others, -1);
  };
}

/** Gives the `update` of a change that the server has accepted: it edits every cached page of the user's list. */
export function updateCache(change: Change) {
  return (cache: ApolloCache): void => {
    if (change.userId == null) return;

    const edit =
      change.operation === 'track-property'
        ? addPropertyToUserTrackedPropertiesField(cache, change)
        : removePropertyFromUserTrackedPropertiesField(change.uprn);
    cache.modify<{ trackedProperties: TrackedList }>({
      id: cache.identify({ __typename: 'User', userId: change.userId }),
      fields: { trackedProperties: edit },
    });
  };
}

/** Writes what the server has just stored, for when it cannot be read back. Null means untracked. */
export function writeTracking(cache: ApolloCache, uprn: string, tracking: Tracking | null): void {
  cache.modify({
    id: cache.identify({ __typename: 'Property', uprn }),
    fields: {
      trackedProperty: (stored: Tracking | Reference | null) => ({
        ...stored,
        ...toTrackedProperty(tracking !== null, tracking ?? {}),
      }),
    },
  });
}
