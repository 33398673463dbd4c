import { NetworkStatus } from '@apollo/client';
import { useMemo, useState } from 'react';

import { emptySearchResults, mapGqlToRest, type SearchResultsData } from '@/features/listing/model';
import { getNormalisedSearchURL } from '@/features/search/path';
import { SEARCH_LISTINGS_QUERY, type ListingSearchInput } from '@/graphql';
import { useQuery, useRenewal } from '@/services/network';
import type { SearchParams } from '@/state/search-filters';

import { appendPage } from './append-page';
import { useOnReturn } from './use-on-return';
import { useTopLeadListingIds } from './use-top-lead-listing-ids';

/** Results that nobody has seen for longer may show homes that are sold by now. */
const KEPT_UNSEEN_MS = 4 * 60 * 60_000;
/** The same once a renewal has failed. A look at one home takes less. */
const KEPT_AFTER_FAILURE_MS = 10 * 60_000;

type Options = {
  /** Its first page is asked for whenever the search that it describes changes. */
  queryParams: SearchParams;
  /** That of the `SearchRecord`. Another one is asked for anew, however alike it looks. */
  searchKey?: string;
  /** Stands in while there is no reply. */
  results?: SearchResultsData;
  fetchInsights?: boolean;
  /** The place was typed rather than picked from the suggestions. */
  locationSearch?: boolean;
};

export type ListingSearch = {
  /** All pages so far; `emptySearchResults` before the first and after its failure. */
  data: SearchResultsData;
  /** The first page is on its way. */
  loading: boolean;
  /** Why the first page failed. */
  error: Error | undefined;
  /** The list is old, and a newer one is on its way. If that fails, this one stays. */
  isRenewing: boolean;
  /** How often a newer list has taken the place of an old one. */
  renewals: number;
  topLeadListingIds: readonly number[];
  /** Adds the next page to the answer. Rejects, and leaves the answer as it is, when that fails. */
  loadNextPage: () => Promise<void>;
  /** Asks for the first page again. Never rejects. */
  refetchResults: () => Promise<void>;
};

const toInput = (path: string, locationSearch: boolean): ListingSearchInput => ({
  path,
  preferences: locationSearch ? { locationSearch } : {},
});

/**
 * A search's answer lives as long as the screen that shows it, outside the cache. Nothing else reads or changes it
 * there, and the cache would read the whole list anew for each page, and remember more than twenty times its size.
 */
export function useFetchListingsGraphQL({
  queryParams,
  searchKey,
  results,
  fetchInsights = false,
  locationSearch = false,
}: Options): ListingSearch {
  const path = useMemo(() => getNormalisedSearchURL({ ...queryParams, page: 1 }), [queryParams]);
  // The key makes it another question to Apollo, which sends the server only what the query declares.
  const variables = { input: toInput(path, locationSearch), searchKey };
  const query = useQuery(SEARCH_LISTINGS_QUERY, { variables, fetchPolicy: 'no-cache' });

  const reply = query.data?.searchListings;
  const answer = useMemo(() => reply && mapGqlToRest(reply, 1), [reply]);
  // After a failed renewal Apollo holds both, and the list of before is shown.
  const error = answer ? undefined : query.error;
  const data = error ? emptySearchResults : (answer ?? results ?? emptySearchResults);

  const isRenewing = Boolean(answer) && query.networkStatus === NetworkStatus.refetch;
  const [list, setList] = useState({ isRenewing, renewals: 0 });
  if (isRenewing !== list.isRenewing) {
    const isRenewed = !isRenewing && !query.error;
    setList({ isRenewing, renewals: list.renewals + Number(isRenewed) });
  }

  const topLeadListingIds = useTopLeadListingIds(path, fetchInsights ? data : undefined);

  async function loadNextPage() {
    const page = data.pagination.pageNumber + 1;
    await query.fetchMore({
      variables: { input: toInput(getNormalisedSearchURL({ ...queryParams, page }), locationSearch) },
      // Nothing is held, whatever the type says, while the first page of another search is on its way.
      updateQuery: (held, { fetchMoreResult }) => held && appendPage(held, fetchMoreResult, page),
    });
  }

  /** A failure reaches the caller as `error`. */
  async function refetchResults() {
    await query.refetch().catch(() => undefined);
  }

  useRenewal(async () => {
    if (error) await refetchResults();
  });

  // Otherwise the user finds the list as they left it.
  useOnReturn((unseenMs) => {
    const keptMs = query.error ? KEPT_AFTER_FAILURE_MS : KEPT_UNSEEN_MS;
    if (answer && unseenMs > keptMs) void refetchResults();
  });

  return {
    data,
    // Without the cache, Apollo keeps reporting a further page as loading after it has failed.
    loading: query.loading && query.networkStatus !== NetworkStatus.fetchMore,
    error,
    isRenewing,
    renewals: list.renewals,
    topLeadListingIds,
    loadNextPage,
    refetchResults,
  };
}
