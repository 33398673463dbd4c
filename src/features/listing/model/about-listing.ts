import { ListingInclusion } from '@/graphql';

/** The variables of `GET_LISTINGS_DETAILS_QUERY`. All callers share them, or a home would be fetched twice. */
export const aboutListing = (listingId: string | number) => ({
  listingId: Number(listingId),
  include: [ListingInclusion.Expired],
});
