import { skipToken } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';

import type { StoredSavedSearch } from '@/features/search/labels';
import { getNormalisedSearchURL } from '@/features/search/path';
import {
  getSavedSearchViewDates,
  unpackKeptFilters,
  type SavedSearchViewDates,
} from '@/features/search/saved';
import { SAVED_SEARCH_SUMMARIES_QUERY } from '@/graphql';
import { useFetchUser } from '@/services/current-user';
import { useQuery } from '@/services/network';
import type { RecentSearch } from '@/state/search-filters';

import { findSummary, getSummaryRequest, toSummary, type SearchWithSummary } from './search-summaries';

/** Read again on every return to the screen and for every new list: opening and saving a search move its date. */
function useViewDates(savedSearches: readonly StoredSavedSearch[]): SavedSearchViewDates {
  const userId = useFetchUser().userResponse?.user?.userId;
  const read = useCallback(
    () => ({
      savedSearches,
      viewDates: userId ? getSavedSearchViewDates(userId) : new Map<string, string>(),
    }),
    [savedSearches, userId],
  );
  const [held, setHeld] = useState(read);
  if (held.savedSearches !== savedSearches) setHeld(read);
  useFocusEffect(useCallback(() => setHeld(read), [read]));
  return held.viewDates;
}

/**
 * The saved searches, or else the suggested one, each with its summary once that has come.
 * A card does well without a summary, so a failure goes unmentioned.
 */
export function useSavedSearchSummaries(
  savedSearches: readonly StoredSavedSearch[],
  suggestion: RecentSearch | undefined,
): SearchWithSummary[] {
  const viewDates = useViewDates(savedSearches);
  const requests = useMemo(
    () => savedSearches.map((search) => getSummaryRequest(search, viewDates)),
    [savedSearches, viewDates],
  );

  const paths = suggestion
    ? [getNormalisedSearchURL({ page: 1, filters: unpackKeptFilters(suggestion.filters).filters })]
    : requests.map(({ path }) => path);
  const { data } = useQuery(
    SAVED_SEARCH_SUMMARIES_QUERY,
    paths.length ? { variables: { paths }, errorPolicy: 'all' } : skipToken,
  );
  const answer = data?.savedSearchSummaries;

  return useMemo(() => {
    if (suggestion) {
      // Nothing is new to a search that has not been saved: it shows the photos alone.
      const summary = toSummary(answer?.[0]);
      return [{ ...suggestion, summary: summary && { ...summary, count: 0 }, hasStoredViewDate: false }];
    }
    return requests.map(({ search, hasStoredViewDate }, position) => ({
      ...search,
      summary: findSummary(answer, search, position),
      hasStoredViewDate,
    }));
  }, [answer, requests, suggestion]);
}
