export { ListingPrimaryDetails } from './listing-primary-details';
