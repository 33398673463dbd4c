export { ListingDownloadsScreen } from './listing-downloads-screen';
