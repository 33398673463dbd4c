import { GET_LISTINGS_DETAILS_QUERY } from '@/graphql';
import { client } from '@/services/network';

const WITH_EVERYTHING = 70_000_001;

export async function loadListing(listingId = WITH_EVERYTHING) {
  const { data } = await client.query({ query: GET_LISTINGS_DETAILS_QUERY, variables: { listingId } });
  if (data?.listingDetails?.__typename !== 'ListingData')
    throw new Error(`There is no listing ${listingId}.`);
  return data.listingDetails;
}
