import { skipToken } from '@apollo/client/react';
import { useEffect } from 'react';

import { aboutListing } from '@/features/listing/model';
import { GET_LISTINGS_DETAILS_QUERY } from '@/graphql';
import { isFailure, useQuery } from '@/services/network';
import { logger } from '@/utils/logger';

export function useListingDetails(listingId: string) {
  const variables = aboutListing(listingId);
  const isValidId = Number.isInteger(variables.listingId);
  const { data, loading, refetch } = useQuery(
    GET_LISTINGS_DETAILS_QUERY,
    isValidId ? { variables, errorPolicy: 'all' } : skipToken,
  );
  const answer = data?.listingDetails;

  useEffect(() => logger.info('LDP visited: ', { listingId }), [listingId]);

  useEffect(() => {
    if (answer?.__typename !== 'ListingResultError' || !answer.message) return;
    logger.error(answer.message, { listingId, errorCode: answer.errorCode });
  }, [answer, listingId]);

  // A listing that no longer exists won't come back.
  const isGone = answer?.__typename === 'ListingResultError' && !isFailure(answer);
  // A further failure shows as the error page again.
  const retry = () => void refetch().catch(() => undefined);

  return {
    listing: answer?.__typename === 'ListingData' ? answer : undefined,
    errorCode: answer?.__typename === 'ListingResultError' ? answer.errorCode : undefined,
    loading,
    retry: isValidId && !isGone ? retry : undefined,
  };
}
