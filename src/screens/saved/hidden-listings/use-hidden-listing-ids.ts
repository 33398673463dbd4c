import { useCallback, useEffect, useState } from 'react';

import { loadHiddenList, useListings } from '@/features/listing/hidden';
import { ALL_HIDDEN_LISTING_IDS } from '@/graphql';
import { onInternetReachable } from '@/platform/system/network-status';
import { useQuery } from '@/services/network';
import { useLatest } from '@/utils/hooks';

/** The rows of one visit: what is hidden, in the server's order, and what was unhidden on this visit. */
export function useHiddenListingIds() {
  const { isListingHidden, hideListing, unhideListing } = useListings();
  const answer = useQuery(ALL_HIDDEN_LISTING_IDS, { fetchPolicy: 'cache-only' }).data?.allHiddenListingIds;
  const serverIds = answer?.__typename === 'AllHiddenListingIdsSuccess' ? answer.hiddenListingIds : [];

  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading');
  const reload = useCallback(async () => {
    setStatus('loading');
    setStatus((await loadHiddenList()) ? 'ready' : 'failed');
  }, []);

  // Other devices hide listings too.
  useEffect(() => void reload(), [reload]);
  useEffect(() => onInternetReachable(() => void reload()), [reload]);

  // From the first change on, the rows on show keep their places whatever a later answer lists.
  const [keptIds, setKeptIds] = useState<string[]>([]);
  const listingIds = [...new Set([...keptIds, ...serverIds.filter(isListingHidden)])];
  const shownIds = useLatest(listingIds);

  const setHidden = useCallback(
    (id: string, isHidden: boolean) => {
      setKeptIds(shownIds.current);
      if (isHidden) hideListing(id);
      else unhideListing(id);
    },
    [hideListing, unhideListing, shownIds],
  );

  return { listingIds, status, reload, setHidden };
}
