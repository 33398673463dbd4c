import { subDays } from 'date-fns/subDays';
import { useMemo, useState } from 'react';

import { getContactedListings } from '@/features/listing/model';
import { useFetchUserWithFavourites } from '@/features/listing/saved';
import { SAVED_DATES_QUERY, type SavedListingSummaryFragment } from '@/graphql';
import { useQuery } from '@/services/network';

const RECENT_DAYS = 14;
const MAX_REMINDERS = 2;

type EligibleSavedListing = { id: string; savedDate: string };

/** The homes that are worth a reminder: saved lately, and not yet asked about. */
function getEligibleSavedListings(
  summaries: readonly Pick<SavedListingSummaryFragment, 'listingId' | 'savedDate'>[],
  contactedIds: readonly string[],
): EligibleSavedListing[] {
  const cutOff = subDays(Date.now(), RECENT_DAYS).getTime();
  return summaries
    .flatMap(({ listingId: id, savedDate }) =>
      savedDate && Date.parse(savedDate) >= cutOff && !contactedIds.includes(id) ? { id, savedDate } : [],
    )
    .slice(0, MAX_REMINDERS);
}

export function useEligibleSavedListings(refetchTrigger: number) {
  // Nothing else reads these, and a thousand records would stay in the cache for the two that are chosen.
  const { data, loading } = useQuery(SAVED_DATES_QUERY, {
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  // Read once for each load: a home whose agent is called keeps its place, or the next press would call another's.
  const [{ contacted, at }, setNoted] = useState(() => ({
    contacted: getContactedListings(),
    at: refetchTrigger,
  }));
  if (at !== refetchTrigger) setNoted({ contacted: getContactedListings(), at: refetchTrigger });
  const favourites = useFetchUserWithFavourites().user?.favourites?.listings;

  const eligibleListings = useMemo(() => {
    const answer = data?.savedListingSummaries;
    const summaries =
      answer?.__typename === 'SavedListingSummariesSuccess' ? answer.savedListingSummaries : [];
    // The summaries are asked for once, and know nothing of what has been unsaved since.
    const stillSaved = (summaries ?? []).filter(({ listingId }) => favourites?.includes(listingId) ?? true);
    return getEligibleSavedListings(stillSaved, contacted);
  }, [contacted, data, favourites]);

  return { eligibleListings, loading };
}
