export { NewHomesListingCarousel } from './new-homes-listing-carousel';
