import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';

import { USER_SORT_PREFERENCES_V2 } from '@/graphql';
import { useQuery } from '@/services/network';
import { logger } from '@/utils/logger';

import type { FeedSourceResult } from '../feed-item';
import { findNewListings, findPriceDrops, type PassResult } from './search-passes';
import type { SavedSearches } from './use-saved-searches';

type Options = { savedSearches: SavedSearches; refetchTrigger: number };

/** One round of searches. Its signal says that another has taken its place, or that the user has left. */
type Pass = (signal: AbortSignal) => Promise<PassResult>;

const NOTHING: PassResult = { listings: [], hasFailed: false };

/** Runs each new pass, and the same one anew when the trigger changes. Without a pass it is waiting for its inputs. */
function usePass(pass: Pass | undefined, refetchTrigger: number): FeedSourceResult {
  const navigation = useNavigation();
  const [last, setLast] = useState<{ pass?: Pass; refetchTrigger?: number; result: PassResult }>({
    result: NOTHING,
  });

  useEffect(() => {
    // Nothing is asked for while another screen covers this one: `useLatestUpdates` loads all again on return.
    if (!pass || !navigation.isFocused()) return;

    const controller = new AbortController();
    const stopListening = navigation.addListener('blur', () => controller.abort());
    const finish = (result: PassResult) => {
      if (!controller.signal.aborted) setLast({ pass, refetchTrigger, result });
    };
    pass(controller.signal).then(finish, (error: unknown) => {
      logger.captureException(error);
      finish({ ...NOTHING, hasFailed: true });
    });
    return () => {
      stopListening();
      controller.abort();
    };
  }, [navigation, pass, refetchTrigger]);

  return { ...last.result, loading: !pass || last.pass !== pass || last.refetchTrigger !== refetchTrigger };
}

export function useSavedSearchesSource({ savedSearches, refetchTrigger }: Options): FeedSourceResult {
  const { feedSearches } = savedSearches;
  const { data, loading } = useQuery(USER_SORT_PREFERENCES_V2);
  const preferences = data?.userSortPreferencesV2;
  // Searches sent ahead of the preferences would all have to be sent again.
  const isWaiting = savedSearches.loading || (loading && Boolean(feedSearches?.length));

  const pass = useMemo<Pass | undefined>(
    () => (isWaiting ? undefined : (signal) => findNewListings(feedSearches ?? [], preferences, signal)),
    [isWaiting, feedSearches, preferences],
  );
  return usePass(pass, refetchTrigger);
}

export function usePriceReductionsSource({ savedSearches, refetchTrigger }: Options): FeedSourceResult {
  const { feedSearches, loading } = savedSearches;
  const pass = useMemo(
    () => (loading ? undefined : () => findPriceDrops(feedSearches ?? [])),
    [feedSearches, loading],
  );
  return usePass(pass, refetchTrigger);
}
