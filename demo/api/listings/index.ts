export { listingUris, logoUrl, pictureUrl, sectionOf } from './addresses';
export { lifeCycleStatus, publicationStatus, TENURE_LABELS } from './labels';
export { listingResolvers } from './listing-resolvers';
export { listingRoutes } from './listing-routes';
export { postalAreaOf } from './present-analytics';
export { presentCard } from './present-card';
export { presentListing, presentPointsOfInterest } from './present-listing';
