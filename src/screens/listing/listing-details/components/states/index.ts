export { ListingUnavailable, MissingListing } from './stand-in-pages';
