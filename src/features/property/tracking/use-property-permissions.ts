import { useMemo } from 'react';

import { useStatus } from '@/utils/hooks';

import { unTrackProperty, updatePermissions, type PermissionsUpdate } from './tracking-operations';

/** The tracking operations, with a status for a caller that shows their progress. */
export function usePropertyPermissions() {
  const { status, updateStatus } = useStatus();

  const operations = useMemo(() => {
    async function follow(operation: Promise<boolean>) {
      updateStatus('in-progress');
      const isStored = await operation;
      updateStatus(isStored ? 'success' : 'error');
      return isStored;
    }
    return {
      updatePermissions: (update: PermissionsUpdate) => follow(updatePermissions(update)),
      unTrackProperty: (uprn: string) => follow(unTrackProperty(uprn)),
    };
  }, [updateStatus]);

  return { status, ...operations };
}
