export { ListingDetailsScreen } from './listing-details-screen';
