import { NetworkStatus } from '@apollo/client';
import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';

import { emptySearchResults, mapGqlToRest, type SearchResultsData } from '@/features/listing/model';
import { getNormalisedSearchURL } from '@/features/search/path';
import { SEARCH_LISTINGS_QUERY, type ListingSearchInput } from '@/graphql';
import type { SearchParams } from '@/state/search-filters';

import { holdSearch, isSearchOpen } from './open-searches';
import { useTopLeadListingIds } from './use-top-lead-listing-ids';

type Options = {
  /** Its first page is asked for whenever the search that it describes changes. */
  queryParams: SearchParams;
  /** Stands in while there is no reply. */
  results?: SearchResultsData;
  /** Sends nothing until `fetchSearchResults` is called. */
  skip?: boolean;
  fetchInsights?: boolean;
  /** The place was typed rather than picked from the suggestions. */
  locationSearch?: boolean;
};

export type ListingSearch = {
  /** All pages so far; `emptySearchResults` before the first and after its failure. */
  data: SearchResultsData;
  loading: boolean;
  /** Why the first page failed. */
  error: Error | undefined;
  /** The last further page failed. The earlier pages stay, and it can be asked for again. */
  hasPageFailed: boolean;
  topLeadListingIds: readonly number[];
  /** Page 1 starts a new answer, any other page adds to the present one. Never rejects. */
  fetchSearchResults: (params: SearchParams) => Promise<void>;
  /** Asks for the first page again. Never rejects. */
  refetchResults: () => Promise<void>;
};

const toInput = (path: string, locationSearch: boolean): ListingSearchInput => ({
  path,
  preferences: locationSearch ? { locationSearch } : {},
});

/** A failed first page reaches the caller as `error`. */
const leaveToQuery = () => undefined;

export function useFetchListingsGraphQL({
  queryParams,
  results,
  skip = false,
  fetchInsights = false,
  locationSearch = false,
}: Options): ListingSearch {
  const client = useApolloClient();
  const ownPath = useMemo(() => getNormalisedSearchURL({ ...queryParams, page: 1 }), [queryParams]);

  // A first page that was asked for by hand holds until the caller's own parameters change.
  const [byHand, setByHand] = useState<{ path: string; inPlaceOf: string }>();
  if (byHand && byHand.inPlaceOf !== ownPath) setByHand(undefined);
  const path = byHand?.path ?? ownPath;
  const isActive = !skip || byHand !== undefined;

  const request = useMemo(() => {
    const input = toInput(path, locationSearch);
    // A fresh first page would cut the other screen that shows this search back to its first homes.
    const fetchPolicy = isSearchOpen(input) ? 'cache-first' : 'network-only';
    return { variables: { input }, fetchPolicy } as const;
  }, [path, locationSearch]);

  const query = useQuery(SEARCH_LISTINGS_QUERY, isActive ? request : skipToken);
  useEffect(() => holdSearch(client.cache, request.variables.input), [client, request]);

  const reply = query.data?.searchListings;
  const answer = useMemo(() => reply && mapGqlToRest(reply, 1), [reply]);
  const data = query.error ? emptySearchResults : (answer ?? results ?? emptySearchResults);

  const [failedAfter, setFailedAfter] = useState<SearchResultsData | null>();
  const topLeadListingIds = useTopLeadListingIds(path, fetchInsights ? data : undefined);

  async function fetchFirstPage(firstPath: string) {
    if (isActive && firstPath === path) {
      await query.refetch().catch(leaveToQuery);
      return;
    }
    setByHand({ path: firstPath, inPlaceOf: ownPath });
    // The client sends this and the watched query as one request.
    const variables = { input: toInput(firstPath, locationSearch) };
    await client
      .query({ query: SEARCH_LISTINGS_QUERY, variables, fetchPolicy: 'no-cache' })
      .catch(leaveToQuery);
  }

  async function fetchSearchResults(params: SearchParams) {
    const page = params.page || 1;
    const pagePath = getNormalisedSearchURL({ ...params, page });
    if (page === 1) return fetchFirstPage(pagePath);

    try {
      await query.fetchMore({ variables: { input: toInput(pagePath, locationSearch) } });
    } catch {
      setFailedAfter(answer);
    }
  }

  return {
    data,
    loading: query.loading,
    error: query.error,
    hasPageFailed: failedAfter === data && query.networkStatus === NetworkStatus.ready,
    topLeadListingIds,
    fetchSearchResults,
    refetchResults: () => fetchFirstPage(path),
  };
}
