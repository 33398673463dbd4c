export { ListingGalleryButtons } from './listing-gallery-buttons';
