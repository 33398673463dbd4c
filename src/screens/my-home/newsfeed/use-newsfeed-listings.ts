import { skipToken } from '@apollo/client/react';
import { useMemo } from 'react';

import type { MyHomeProperty } from '@/features/property/vocabulary';
import { SEARCH_LISTINGS_HOMEPAGE_QUERY } from '@/graphql';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';

import { getHomeKind } from '../property-type';
import {
  buildNewListingCards,
  buildSearchPath,
  getDistinctListings,
  MAX_NEW_LISTINGS,
} from './model/new-listings';

/** A failed search counts as one that found nothing. */
function useSearch(home: MyHomeProperty | undefined, radius: number) {
  const postcode = home?.address?.postcode;
  const path = postcode ? buildSearchPath(postcode, radius, getHomeKind(home)) : undefined;
  const { data, loading } = useQuery(
    SEARCH_LISTINGS_HOMEPAGE_QUERY,
    path ? { variables: { input: { path } } } : skipToken,
  );
  const regular = data?.searchListings?.listings?.regular;
  return { found: useMemo(() => compact(regular), [regular]), loading };
}

/** New listings like the home. The search widens, a step at a time, while it has found too few. */
export function useNewsfeedListings(home: MyHomeProperty | undefined) {
  const near = useSearch(home, 0.25);
  const widens = !near.loading && near.found.length < MAX_NEW_LISTINGS;
  const further = useSearch(widens ? home : undefined, 0.5);
  const widensAgain =
    widens &&
    !further.loading &&
    getDistinctListings([...near.found, ...further.found]).length < MAX_NEW_LISTINGS;
  const furthest = useSearch(widensAgain ? home : undefined, 1);

  const listings = useMemo(
    () =>
      home
        ? buildNewListingCards([...near.found, ...further.found, ...furthest.found], getHomeKind(home))
        : [],
    [home, near.found, further.found, furthest.found],
  );

  return { listings, loading: near.loading || further.loading || furthest.loading };
}
