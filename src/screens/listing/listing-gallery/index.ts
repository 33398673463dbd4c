export { ListingDetailsGalleryScreen } from './listing-details-gallery-screen';
