import { useCallback, useMemo, useState } from 'react';

import { useListings } from '@/features/listing/hidden';
import { RECOMMENDED_LISTINGS } from '@/graphql';
import { isAnswered, useRenewal } from '@/services/network';

import type { FeedItem, FeedListing } from './feed-item';
import { combineListingSources, followListings } from './placement';
import { usePriceReductionsSource, useSavedSearchesSource } from './sources/saved-search-sources';
import type { SavedSearches } from './sources/use-saved-searches';
import { useSmartTagPromptSource } from './sources/use-smart-tag-prompt-source';
import {
  usePreviouslySavedListingsSource,
  useRecommendedListingsSource,
  useRefetchOn,
} from './sources/watched-sources';

const PROMPT_POSITION = 5;

/** In the order of the hook's sources. */
const SOURCE_TYPES = ['saved_search', 'recommended_property', 'previously_saved', 'price_drop'] as const;

const NO_UPDATES: readonly FeedItem[] = [];

type Load = {
  /** What each source gave. */
  found: readonly (readonly FeedListing[])[];
  listings: readonly FeedListing[];
  /** Noted once for each load: a home hidden from its card stays, with its way back, until the next. */
  hiddenIds: ReadonlySet<string>;
  trigger: number;
  /** No load has ended without a failure yet, so an empty feed need not mean that there is no news. */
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
  const unasked = SOURCE_TYPES.filter((_, index) => sources[index]?.hasFailed);
  const isLoading = sources.some((source) => source.loading);
  const prompt = useSmartTagPromptSource({ refetchTrigger });

  const [lastLoad, setLastLoad] = useState<Load>();
  const found = sources.map(({ listings }) => listings);
  const hasFailed = (savedSearches.hasFailed || unasked.length > 0) && lastLoad?.hasFailed !== false;
  const isReload = lastLoad?.trigger !== refetchTrigger;
  const isSame =
    lastLoad?.hasFailed === hasFailed && found.every((list, index) => list === lastLoad.found[index]);
  if (!isLoading && (isReload || !isSame)) {
    const listings = followListings(lastLoad?.listings ?? [], combineListingSources(found), unasked);
    const hiddenIds = isReload
      ? new Set(listings.map(({ listingId }) => listingId).filter(isListingHidden))
      : lastLoad.hiddenIds;
    setLastLoad({ found, listings, hiddenIds, trigger: refetchTrigger, hasFailed });
  }
  const updates = useMemo(() => {
    if (!lastLoad) return NO_UPDATES;
    const rows: FeedItem[] = lastLoad.listings.filter(({ listingId }) => !lastLoad.hiddenIds.has(listingId));
    // Alone, the question must not stand in for a feed that has failed.
    const isMissing = rows.length === 0 && lastLoad.hasFailed;
    return prompt && !isMissing ? rows.toSpliced(PROMPT_POSITION, 0, prompt) : rows;
  }, [lastLoad, prompt]);

  // Its failure arrives as `hasFailed`.
  useRefetchOn(refetchTrigger, savedSearches.refetch);
  const refetch = useCallback(() => setRefetchTrigger((count) => count + 1), []);

  const isUnknown = updates.length === 0 && (!lastLoad || lastLoad.hasFailed);
  useRenewal(async () => {
    if (!isLoading && (isUnknown || !isAnswered({ query: RECOMMENDED_LISTINGS }))) refetch();
  });

  return { updates, loading: isLoading && isUnknown, hasFailed, refetch };
}
