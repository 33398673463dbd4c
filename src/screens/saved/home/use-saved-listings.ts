import { skipToken } from '@apollo/client/react';
import { useDeferredValue, useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';

import { useFetchUserWithFavourites } from '@/features/listing/saved';
import { SAVED_LISTINGS_SUMMARIES_QUERY } from '@/graphql';
import { isAnswered, useQuery } from '@/services/network';
import { useIsOnShow } from '@/utils/hooks';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

/** The summaries of one signed-in user's favourites. */
export function useSavedListings() {
  const isOnShow = useIsOnShow();
  const { user, ...favourites } = useFetchUserWithFavourites();
  const ids = useMemo(() => compact(user?.favourites?.listings), [user]);
  const { data, loading, refetch } = useQuery(
    SAVED_LISTINGS_SUMMARIES_QUERY,
    ids.length > 0 ? {} : skipToken,
  );

  const answer = data?.savedListingSummaries;
  const errorCode = answer?.__typename === 'SavedListingSummariesFail' ? answer.errorCode : undefined;
  useEffect(() => {
    if (errorCode) logger.error('SavedListingSummariesFail', { errorCode });
  }, [errorCode]);

  // Undefined also where the list itself has failed.
  const answered =
    answer?.__typename === 'SavedListingSummariesSuccess' ? answer.savedListingSummaries : undefined;
  const summaries = useMemo(
    () =>
      answered === undefined
        ? undefined
        : compact(answered).map((summary) => ({ ...summary, listingId: String(summary.listingId) })),
    [answered],
  );

  // Fetches again for a home that was saved since. The list stays as it is meanwhile.
  const known = new Set(summaries?.map(({ listingId }) => listingId));
  const news = summaries ? ids.filter((id) => !known.has(id)).join() : '';
  // What a list that was asked for on their account lacks too is gone.
  const [gone, setGone] = useState('');
  const ask = () =>
    refetch().then(() => {
      // A refusal comes as an answer too, and leaves the old list.
      if (isAnswered({ query: SAVED_LISTINGS_SUMMARIES_QUERY })) setGone(news);
    });
  const askAgain = useEffectEvent(() => void ask().catch(() => undefined));
  // Runs before the query's own renewal, which then has nothing to ask.
  useLayoutEffect(() => {
    if (isOnShow && news) askAgain();
  }, [isOnShow, news]);

  const saved = useMemo(
    () => summaries?.filter(({ listingId }) => ids.includes(listingId)) ?? [],
    [summaries, ids],
  );

  // A list from before the first heart knows none of them.
  const isKnown = user && (ids.length === 0 || saved.length > 0 || (news && news === gone));
  // Deferred, as a new list is drawn just before what it lacks is known to be gone.
  const hasFailed = useDeferredValue(!isKnown && !favourites.loading && !loading && isOnShow);
  return {
    status: isKnown ? ('success' as const) : hasFailed ? ('error' as const) : ('in-progress' as const),
    saved,
    // A second failure shows as the query's error again.
    refetch: () => void Promise.allSettled([favourites.refetch(), ids.length > 0 && ask()]),
  };
}
