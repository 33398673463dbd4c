export { isGeoNotFoundError } from './is-geo-not-found-error';
export { useFetchListingsGraphQL, type ListingSearch } from './use-fetch-listings-graphql';
