import type { ApolloCache } from '@apollo/client';

import type { ListingSearchInput } from '@/graphql';
import { evictListingPages } from '@/services/network';
import { isDeepEqual } from '@/utils/equal';

/** One entry for each caller that shows a search; two of them may be equal. */
const openSearches = new Set<ListingSearchInput>();

export function isSearchOpen(input: ListingSearchInput): boolean {
  return [...openSearches].some((open) => isDeepEqual(open, input));
}

/** Keeps a search's pages in the cache until the returned function is called. */
export function holdSearch(cache: ApolloCache, input: ListingSearchInput): () => void {
  openSearches.add(input);
  return () => {
    openSearches.delete(input);
    evictListingPages(cache, [...openSearches]);
  };
}
