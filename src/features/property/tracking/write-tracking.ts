import type { ApolloCache } from '@apollo/client';

import { ConsentToPermissionIds } from '@/config';

import type { Tracking } from './tracking-changes';

/** Returns the `update` of a save, so that the change shows even if the home can't be reloaded. */
export const writeTracking =
  (uprn: string, { isTracked, relationship, consent }: Tracking) =>
  (cache: ApolloCache): void => {
    const ids = [
      ...(consent.pushNotification ? ConsentToPermissionIds.push : []),
      ...(consent.emailNotification ? ConsentToPermissionIds.email : []),
    ];
    cache.modify<{ trackedProperty: object | null }>({
      id: cache.identify({ __typename: 'Property', uprn }),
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
  };
