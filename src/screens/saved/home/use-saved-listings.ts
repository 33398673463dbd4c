import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { ReadPlace } from '@/features/listing/grid';
import { loadFavourites, useFetchUserWithFavourites } from '@/features/listing/saved';
import { SAVED_LISTINGS_SUMMARIES_QUERY } from '@/graphql';
import { askAfresh } from '@/services/network';
import { useSettledList } from '@/utils/hooks';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

import type { SavedListingSummary } from './filter-saved-listings';

const getId = ({ listingId }: SavedListingSummary) => listingId;

/** Nothing when the request fails. */
async function fetchListings(): Promise<SavedListingSummary[] | undefined> {
  try {
    const { data } = await askAfresh({ query: SAVED_LISTINGS_SUMMARIES_QUERY });
    const answer = data?.savedListingSummaries;
    if (answer?.__typename === 'SavedListingSummariesSuccess') {
      return compact(answer.savedListingSummaries).map((summary) => ({
        ...summary,
        listingId: String(summary.listingId),
      }));
    }
    logger.error('SavedListingSummariesFail', { errorCode: answer?.errorCode });
  } catch (error) {
    logger.captureException(error);
  }
  return undefined;
}

/**
 * The summaries of one signed-in user's favourites. They are loaded again only when a favourite is new,
 * or after a failure: one that has gone just drops out.
 */
export function useSavedListings(place: ReadPlace) {
  const { user } = useFetchUserWithFavourites('cache-only');
  const cached = user?.favourites?.listings;
  const favourites = useMemo(() => compact(cached), [cached]);
  const areFavouritesKnown = user !== undefined;

  const [summaries, setSummaries] = useState<SavedListingSummary[]>([]);
  const [status, setStatus] = useState<'in-progress' | 'success' | 'error'>(
    areFavouritesKnown && favourites.length === 0 ? 'success' : 'in-progress',
  );
  /** The favourites that the summaries, loaded or on their way, stand for. */
  const lastKnownIds = useRef(new Set<string>());
  const loads = useRef(0);
  const hasList = useRef(false);

  const fail = useCallback(() => {
    lastKnownIds.current = new Set();
    hasList.current = false;
    setStatus('error');
  }, []);

  const reconcile = useCallback(
    async (ids: readonly string[]) => {
      const hasNew = ids.some((id) => !lastKnownIds.current.has(id));
      lastKnownIds.current = new Set(ids);
      if (ids.length > 0 && !hasNew) return;

      const load = (loads.current += 1);
      // A list that is there stays in its place until the new home joins it.
      if (hasNew && !hasList.current) setStatus('in-progress');
      const loaded = hasNew ? await fetchListings() : [];
      if (load !== loads.current) return;
      if (!loaded) return fail();
      hasList.current = loaded.length > 0;
      setSummaries(loaded);
      setStatus('success');
    },
    [fail],
  );

  /** Also finds what was saved on another device. Never rejects. */
  const refetch = useCallback(async () => {
    setStatus((current) => (current === 'error' ? 'in-progress' : current));
    const ids = await loadFavourites();
    if (ids) await reconcile(ids);
    else fail();
  }, [fail, reconcile]);

  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && areFavouritesKnown) void reconcile(favourites);
  }, [isFocused, areFavouritesKnown, favourites, reconcile]);

  const saved = useMemo(() => {
    const ids = new Set(favourites);
    return summaries.filter(({ listingId }) => ids.has(listingId));
  }, [summaries, favourites]);
  const { shown: savedListingSummaries, layout } = useSettledList(saved, getId, place);

  return { status, savedListingSummaries, layout, refetch };
}
