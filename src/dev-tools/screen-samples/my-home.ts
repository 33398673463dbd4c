import { TrackedPropertyRelationship } from '@/graphql';
import { pushClient } from '@/platform/vendors/push';
import { showNotificationNudge } from '@/screens/my-home/push-nudge';
import { fetchProperty } from '@/services/property';

import type { Samples } from './types';

export const myHomeSamples: Samples = {
  'push-nudge': async (sheets) => {
    const uprn = '104';
    const property = (await fetchProperty({ uprn }))?.property;
    showNotificationNudge(sheets, {
      uprn,
      outcode: property?.address?.postcode?.split(' ')[0] ?? '',
      relationship: property?.trackedProperty?.relationship ?? TrackedPropertyRelationship.Homeowner,
      currentPropertyPermissionIds: property?.trackedProperty?.permissions?.ids ?? [],
      authorizationStatus: await pushClient.getStatus(),
    });
  },
};
