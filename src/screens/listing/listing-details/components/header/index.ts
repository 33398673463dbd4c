export { ListingDetailsScreenHeader } from './listing-details-screen-header';
