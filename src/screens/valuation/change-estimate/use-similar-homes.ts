import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useMemo } from 'react';
import { useWatch } from 'react-hook-form';

import { BUYER_DEMAND_BY_PRICE_GROUP_QUERY } from '@/graphql';
import { useQuery } from '@/services/network';
import { compact, uniqBy } from '@/utils/list';

import type { ChangeEstimateFormValues } from './flow';
import { getUprn, mapBuyerDemandListing } from './similar-home';

const NONE: string[] = [];

/** The homes on offer, each once and in the server's order, and what the owner has made of them. */
export function useSimilarHomes(uprn: string, fetchPolicy: WatchQueryFetchPolicy) {
  const { data, loading, error, refetch } = useQuery(BUYER_DEMAND_BY_PRICE_GROUP_QUERY, {
    variables: { uprn, bedroomTolerance: 1 },
    fetchPolicy,
    // The answer also holds the home's own estimate, which may fail.
    errorPolicy: 'all',
  });
  const property = data?.property;
  const listings = useMemo(() => compact(property?.buyerDemandByPriceGroup?.similarListings), [property]);
  const hasFailed =
    (error !== undefined && property?.buyerDemandByPriceGroup === undefined) ||
    listings.some((listing) => getUprn(listing) === undefined);

  const homes = useMemo(() => {
    const cards = listings.map((listing) => mapBuyerDemandListing(listing, property?.address ?? null));
    return uniqBy(compact(cards), ({ id }) => id);
  }, [listings, property]);

  const [selectedIds = NONE, dismissedIds = NONE] = useWatch<
    ChangeEstimateFormValues,
    ['selectedSimilarPropertyIds', 'dismissedSimilarPropertyIds']
  >({ name: ['selectedSimilarPropertyIds', 'dismissedSimilarPropertyIds'] });

  return { homes, selectedIds, dismissedIds, loading, hasFailed, refetch };
}
