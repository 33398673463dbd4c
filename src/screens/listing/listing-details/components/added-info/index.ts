export { ListingAddedInfo } from './listing-added-info';
