import { skipToken } from '@apollo/client/react';
import { useMemo } from 'react';

import type { AgentCarouselListing } from '@/features/listing/agent-carousel';
import { GET_SIMILAR_LISTINGS_QUERY } from '@/graphql';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';

/** Homes like the one with this UPRN. */
export function useCarouselListings(uprn: string | null | undefined) {
  const { data, loading, error, refetch } = useQuery(
    GET_SIMILAR_LISTINGS_QUERY,
    uprn ? { variables: { uprn } } : skipToken,
  );
  const similar = data?.property?.similarListingsV2;

  const listings = useMemo(
    (): AgentCarouselListing[] =>
      compact(similar).map(({ listingId, title, displayAddress, imagePreview, pricing, counts }) => ({
        listingId,
        title,
        address: displayAddress ?? '',
        image: { src: imagePreview?.src },
        price: pricing?.label ?? '',
        amenities: {
          bedrooms: counts?.numBedrooms,
          bathrooms: counts?.numBathrooms,
          livingRooms: counts?.numLivingRooms,
        },
      })),
    [similar],
  );
  return { listings, loading, error, refetch };
}
