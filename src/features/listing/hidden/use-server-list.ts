import { useEffect, useRef } from 'react';

import { USER } from '@/graphql';
import { useQuery } from '@/services/network';
import { logger } from '@/utils/logger';

import { forgetChanges } from './changes';
import { loadHiddenList } from './hidden-list';
import { migrateHiddenListings } from './migrate-hidden-listings';
import { sendHide } from './requests';

/** Loads the user's hidden listings once for each sign-in, and drops what is on its way at sign-out. */
export function useServerList(): void {
  // Start-up and sign-in fetch the user, so this costs no request of its own.
  const { data } = useQuery(USER, { fetchPolicy: 'cache-only', returnPartialData: true });
  const userId = data?.user?.loggedIn ? data.user.userId : undefined;
  const hasStartedMigration = useRef(false);

  useEffect(() => {
    if (userId === undefined) return;

    let isCurrent = true;
    const load = async () => {
      if (!(await loadHiddenList()) || !isCurrent || hasStartedMigration.current) return;
      hasStartedMigration.current = true;
      await migrateHiddenListings(sendHide, () => isCurrent && loadHiddenList());
    };
    load().catch(logger.captureException);

    return () => {
      isCurrent = false;
      forgetChanges();
    };
  }, [userId]);
}
