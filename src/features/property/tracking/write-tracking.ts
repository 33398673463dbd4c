import type { ApolloCache, Reference } from '@apollo/client';

import { ConsentToPermissionIds } from '@/config';
import { PROPERTY, USER } from '@/graphql';

import type { Tracking } from './tracking-changes';

type TrackedList = { total: number; items: readonly Reference[] };

/** Puts a home on top of all lists of tracked homes. To load them again can take long. */
function addToLists(cache: ApolloCache, uprn: string): void {
  const user = cache.readQuery({ query: USER })?.user;
  if (!user) return;

  cache.modify<{ trackedProperties: TrackedList }>({
    id: cache.identify(user),
    fields: {
      trackedProperties(list, { isReference, toReference }) {
        const property = toReference({ __typename: 'Property', uprn });
        const item = toReference({ __typename: 'UserTrackedProperty', createdAt: null, property }, true);
        if (!item || isReference(list)) return list;
        const isListed = list.items.some(({ __ref }) => __ref === item.__ref);
        return isListed ? list : { ...list, total: list.total + 1, items: [item, ...list.items] };
      },
    },
  });
}

/** Returns the `update` of a save, so that the change shows even if the home and the lists can't be reloaded. */
export const writeTracking =
  (uprn: string, { isTracked, relationship, consent }: Tracking) =>
  (cache: ApolloCache): void => {
    const ids = [
      ...(consent.pushNotification ? ConsentToPermissionIds.push : []),
      ...(consent.emailNotification ? ConsentToPermissionIds.email : []),
    ];
    const id = cache.identify({ __typename: 'Property', uprn });
    // Null where a part is unknown. The lists wait for that one, as they could not be read with a gap.
    const before = cache.readFragment({ id, fragment: PROPERTY, fragmentName: 'PROPERTY' });
    cache.modify<{ trackedProperty: object | null }>({
      id,
      fields: {
        trackedProperty: (held) => ({
          ...held,
          __typename: 'TrackedProperty',
          isTracked,
          relationship,
          permissions: { __typename: 'TrackedPropertyPermissions', ids, hasPermissions: ids.length > 0 },
        }),
      },
    });
    const isNew = isTracked && before && !before.trackedProperty?.isTracked;
    if (isNew) addToLists(cache, uprn);
  };
