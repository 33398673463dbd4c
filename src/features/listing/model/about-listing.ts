import { ListingInclusion } from '@/graphql';

/** The variables of `GET_LISTINGS_DETAILS_QUERY`: whoever knows a home by another question would ask for it twice. */
export const aboutListing = (listingId: string | number) => ({
  listingId: Number(listingId),
  include: [ListingInclusion.Expired],
});
