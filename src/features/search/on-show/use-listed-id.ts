import { useEffect } from 'react';

import { GET_SAVED_SEARCHES } from '@/graphql';
import { useSearchNavigation } from '@/navigation';
import { useIsSignedIn } from '@/services/current-user';
import { useQuery } from '@/services/network';

/**
 * Returns the given id while the search is saved, and null once the server's list lacks it, as it may have been deleted
 * on another device. Until the list has loaded, the id is trusted.
 */
export function useListedId(savedSearchId: string | undefined): string | null {
  const { setParams } = useSearchNavigation();
  const isSignedIn = useIsSignedIn();
  // Fetched for unsaved searches too, so that the sheet for saving one opens without a wait.
  const { data } = useQuery(GET_SAVED_SEARCHES, { skip: !isSignedIn });

  // The next user's list may take long to come, and the saved search must not pass for theirs until then.
  useEffect(() => {
    if (!isSignedIn && savedSearchId) setParams({ savedSearchId: undefined });
  }, [isSignedIn, savedSearchId, setParams]);

  if (!savedSearchId || !isSignedIn) return null;
  const isGone = data && !data.user.savedSearches?.some(({ id }) => id === savedSearchId);
  return isGone ? null : savedSearchId;
}
