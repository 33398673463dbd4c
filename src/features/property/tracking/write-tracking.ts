import { ConsentToPermissionIds } from '@/config';
import { client } from '@/services/network';

import type { Tracking } from './tracking-changes';

/** Writes what the server has just stored, for when it could not be read back. */
export function writeTracking(uprn: string, { isTracked, relationship, consent }: Tracking): void {
  const ids = [
    ...(consent.pushNotification ? ConsentToPermissionIds.push : []),
    ...(consent.emailNotification ? ConsentToPermissionIds.email : []),
  ];
  client.cache.modify<{ trackedProperty: object | null }>({
    id: client.cache.identify({ __typename: 'Property', uprn }),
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
}
