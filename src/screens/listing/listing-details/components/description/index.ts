export { ListingDescription } from './listing-description';
