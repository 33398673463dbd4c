import { useEffect } from 'react';

import { GET_SAVED_SEARCHES } from '@/graphql';
import { useSearchNavigation } from '@/navigation';
import { useIsSignedIn } from '@/services/current-user';
import { useQuery } from '@/services/network';

/**
 * For the screen whose search has this id. Null once the server's list lacks it, as it was deleted, on whatever device.
 * Until the list has come, the search is taken at its word.
 */
export function useListedId(savedSearchId: string | undefined): string | null {
  const { setParams } = useSearchNavigation();
  const isSignedIn = useIsSignedIn();
  // Asked for any search: whoever saves this one then finds its sheet ready.
  const { data } = useQuery(GET_SAVED_SEARCHES, { skip: !isSignedIn });

  // The next user's list may take long to come, and the saved search must not pass for theirs until then.
  useEffect(() => {
    if (!isSignedIn && savedSearchId) setParams({ savedSearchId: undefined });
  }, [isSignedIn, savedSearchId, setParams]);

  const isListed = !data || data.user.savedSearches?.some(({ id }) => id === savedSearchId);
  return (isSignedIn && isListed && savedSearchId) || null;
}
