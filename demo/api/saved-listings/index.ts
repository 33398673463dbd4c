export { savedListingResolvers } from './saved-listing-resolvers';
