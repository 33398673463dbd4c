import type { ApolloCache } from '@apollo/client';

import { ConsentToPermissionIds } from '@/config';

import type { Tracking } from './tracking-changes';

/** Gives the `update` of a save, which shows even if the home can't be read again. */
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
