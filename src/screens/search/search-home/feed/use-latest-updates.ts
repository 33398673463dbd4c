import { useCallback, useMemo, useState } from 'react';

import { useListings } from '@/features/listing/hidden';

import type { FeedItem } from './feed-item';
import { combineListingSources } from './placement';
import { usePriceReductionsSource, useSavedSearchesSource } from './sources/saved-search-sources';
import type { SavedSearches } from './sources/use-saved-searches';
import { useSmartTagPromptSource } from './sources/use-smart-tag-prompt-source';
import { usePreviouslySavedListingsSource, useRecommendedListingsSource } from './sources/watched-sources';

const PROMPT_POSITION = 5;

const NO_UPDATES: readonly FeedItem[] = [];

type Load = {
  listings: ReturnType<typeof combineListingSources>;
  hiddenIds: ReadonlySet<string>;
  trigger: number;
  /** Some source could not be asked, so that no rows need not mean no news. */
  hasFailed: boolean;
};

type LatestUpdates = {
  /** Those of the last load that ended. */
  updates: readonly FeedItem[];
  /** Nothing is known yet. */
  loading: boolean;
  hasFailed: boolean;
  /** Loads the saved searches and every source again. */
  refetch: () => void;
};

/** Holds one user's feed: mount it anew for another. */
export function useLatestUpdates(savedSearches: SavedSearches): LatestUpdates {
  const { isListingHidden } = useListings();
  const [refetchTrigger, setRefetchTrigger] = useState(0);

  const fresh = useSavedSearchesSource({ savedSearches, refetchTrigger });
  const recommended = useRecommendedListingsSource({ refetchTrigger });
  const saved = usePreviouslySavedListingsSource({ refetchTrigger });
  const reduced = usePriceReductionsSource({ savedSearches, refetchTrigger });
  const sources = [fresh, recommended, saved, reduced];
  const isLoading = sources.some((source) => source.loading);
  const hasSourceFailed = [savedSearches, ...sources].some((source) => source.hasFailed);
  const prompt = useSmartTagPromptSource({ refetchTrigger });

  const merged = useMemo(
    () => combineListingSources([fresh.listings, recommended.listings, saved.listings, reduced.listings]),
    [fresh.listings, recommended.listings, saved.listings, reduced.listings],
  );

  // Who is hidden is noted once for each load: a home hidden from its card stays, with its way back, until the next.
  const [lastLoad, setLastLoad] = useState<Load>();
  // A load that fails leaves what is there.
  const isKept = hasSourceFailed && lastLoad && (lastLoad.listings.length > 0 || !lastLoad.hasFailed);
  const listings = isKept ? lastLoad.listings : merged;
  const hasFailed = hasSourceFailed && !isKept;
  if (!isLoading && lastLoad?.trigger !== refetchTrigger) {
    const hiddenIds = new Set(listings.map(({ listingId }) => listingId).filter(isListingHidden));
    setLastLoad({ listings, hiddenIds, trigger: refetchTrigger, hasFailed });
  } else if (!isLoading && lastLoad && (lastLoad.listings !== listings || lastLoad.hasFailed !== hasFailed)) {
    setLastLoad({ ...lastLoad, listings, hasFailed });
  }
  const updates = useMemo(() => {
    if (!lastLoad) return NO_UPDATES;
    const rows: FeedItem[] = lastLoad.listings.filter(({ listingId }) => !lastLoad.hiddenIds.has(listingId));
    // Alone, the question must not stand in for a feed that has failed.
    const isMissing = rows.length === 0 && lastLoad.hasFailed;
    return prompt && !isMissing ? rows.toSpliced(PROMPT_POSITION, 0, prompt) : rows;
  }, [lastLoad, prompt]);

  const { refetch: refetchSearches } = savedSearches;
  const refetch = useCallback(() => {
    // Its failure arrives as `hasFailed`.
    refetchSearches().catch(() => undefined);
    setRefetchTrigger((count) => count + 1);
  }, [refetchSearches]);

  const isFirstLoad = !lastLoad || lastLoad.hasFailed;
  return { updates, loading: isLoading && isFirstLoad && updates.length === 0, hasFailed, refetch };
}
