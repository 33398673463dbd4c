import { useQuery } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import { ALL_HIDDEN_LISTING_IDS, USER } from '@/graphql';
import { client, getErrorKind } from '@/services/network';
import { logger } from '@/utils/logger';

import { abandonChanges, addMigratedListings, applyServerList, forgetHiddenListings } from './changes';
import { migrateHiddenListings } from './migrate-hidden-listings';
import { sendHide } from './requests';

async function fetchHiddenListingIds(): Promise<string[] | undefined> {
  try {
    const { data } = await client.query({ query: ALL_HIDDEN_LISTING_IDS, fetchPolicy: 'network-only' });
    const answer = data?.allHiddenListingIds;
    return answer?.__typename === 'AllHiddenListingIdsSuccess' ? answer.hiddenListingIds : undefined;
  } catch (error) {
    logger.warning('Could not load the hidden listings', { kind: getErrorKind(error) });
    return undefined;
  }
}

/** Loads the user's hidden listings once for each sign-in, and forgets them at sign-out. */
export function useServerList(): void {
  // Start-up and sign-in fetch the user, so this costs no request of its own.
  const { data } = useQuery(USER, { fetchPolicy: 'cache-only', returnPartialData: true });
  const userId = data?.user?.loggedIn ? data.user.userId : undefined;
  const wasSignedIn = useRef(false);
  const hasStartedMigration = useRef(false);

  useEffect(() => {
    if (wasSignedIn.current) forgetHiddenListings();
    wasSignedIn.current = userId !== undefined;
    if (userId === undefined) return;

    let isCurrent = true;
    const load = async () => {
      const listingIds = await fetchHiddenListingIds();
      if (!listingIds || !isCurrent) return;
      applyServerList(listingIds);

      if (hasStartedMigration.current) return;
      hasStartedMigration.current = true;
      await migrateHiddenListings(sendHide, (migrated) => isCurrent && addMigratedListings(migrated));
    };
    load().catch(logger.captureException);

    return () => {
      isCurrent = false;
      abandonChanges();
    };
  }, [userId]);
}
