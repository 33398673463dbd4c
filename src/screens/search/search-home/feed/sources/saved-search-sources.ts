import { useQuery } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';

import { USER_SORT_PREFERENCES_V2 } from '@/graphql';
import { logger } from '@/utils/logger';

import type { FeedSourceResult } from '../feed-item';
import { findNewListings, findPriceDrops, type PassResult } from './search-passes';
import type { SavedSearches } from './use-saved-searches';

type Options = { savedSearches: SavedSearches; refetchTrigger: number };

/** One round of searches. Its signal says that another has taken its place. */
type Pass = (signal: AbortSignal) => Promise<PassResult>;

const NOTHING: PassResult = { listings: [], hasFailed: false };

/** Runs each new pass, and the same one anew when the trigger changes. Without a pass it is waiting for its inputs. */
function usePass(pass: Pass | undefined, refetchTrigger: number): FeedSourceResult {
  const [last, setLast] = useState<{ pass?: Pass; refetchTrigger?: number; result: PassResult }>({
    result: NOTHING,
  });

  useEffect(() => {
    const controller = new AbortController();
    const finish = (result: PassResult) => {
      if (!controller.signal.aborted) setLast({ pass, refetchTrigger, result });
    };
    pass?.(controller.signal).then(finish, (error: unknown) => {
      logger.captureException(error);
      finish({ ...NOTHING, hasFailed: true });
    });
    return () => controller.abort();
  }, [pass, refetchTrigger]);

  return { ...last.result, loading: !pass || last.pass !== pass || last.refetchTrigger !== refetchTrigger };
}

export function useSavedSearchesSource({ savedSearches, refetchTrigger }: Options): FeedSourceResult {
  const { list } = savedSearches;
  const { data, loading } = useQuery(USER_SORT_PREFERENCES_V2);
  const preferences = data?.userSortPreferencesV2;
  // Searches sent ahead of the preferences would all have to be sent again.
  const isWaiting = savedSearches.loading || (loading && Boolean(list?.length));

  const pass = useMemo<Pass | undefined>(
    () => (isWaiting ? undefined : (signal) => findNewListings(list ?? [], preferences, signal)),
    [isWaiting, list, preferences],
  );
  return usePass(pass, refetchTrigger);
}

export function usePriceReductionsSource({ savedSearches, refetchTrigger }: Options): FeedSourceResult {
  const { list, loading } = savedSearches;
  const pass = useMemo(() => (loading ? undefined : () => findPriceDrops(list ?? [])), [list, loading]);
  return usePass(pass, refetchTrigger);
}
