import { NetworkStatus } from '@apollo/client';
import { useMemo } from 'react';

import { emptySearchResults, mapGqlToRest, type SearchResultsData } from '@/features/listing/model';
import { getNormalisedSearchURL } from '@/features/search/path';
import { SEARCH_LISTINGS_QUERY, type ListingSearchInput } from '@/graphql';
import { useQuery, useRenewal } from '@/services/network';
import type { SearchParams } from '@/state/search-filters';

import { appendPage } from './append-page';
import { useTopLeadListingIds } from './use-top-lead-listing-ids';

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
  const data = query.error ? emptySearchResults : (answer ?? results ?? emptySearchResults);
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

  // The user finds the list as they left it, and only a search that has failed is made again.
  useRenewal(async () => {
    if (query.error) await refetchResults();
  });

  return {
    data,
    // Without the cache, Apollo keeps reporting a further page as loading after it has failed.
    loading: query.loading && query.networkStatus !== NetworkStatus.fetchMore,
    error: query.error,
    topLeadListingIds,
    loadNextPage,
    refetchResults,
  };
}
