export { ListingDetailsScreenHeader } from './listing-details-screen-header';
export { useIsOverPhoto } from './use-is-over-photo';
