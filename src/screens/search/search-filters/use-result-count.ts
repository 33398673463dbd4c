import { skipToken } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { SEARCH_LISTINGS_COUNT_QUERY } from '@/graphql';
import { useQuery } from '@/services/network';
import { useIsDrawn } from '@/utils/hooks';

import type { ResultCount } from './get-search-result-label';

/** How many homes the latest path finds. */
export function useResultCount(
  latestPath: string,
  isLocationFromAutocomplete: boolean | undefined,
): ResultCount {
  // The screen's first frame does not wait for a request to be put together.
  const isDrawn = useIsDrawn();
  // Results opened above this screen edit the same filters, and their counts would not be seen here.
  const isFocused = useIsFocused();
  const [path, setPath] = useState<string>();
  if (isDrawn && isFocused && path !== latestPath) setPath(latestPath);

  const preferences = isLocationFromAutocomplete === false ? { locationSearch: true } : {};
  const { data, loading } = useQuery(
    SEARCH_LISTINGS_COUNT_QUERY,
    path === undefined ? skipToken : { variables: { input: { path, preferences } } },
  );

  return loading || path === undefined ? undefined : (data?.searchListings?.pagination?.totalResults ?? null);
}
