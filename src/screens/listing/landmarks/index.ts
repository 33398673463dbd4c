export { ListingLandmarksScreen } from './listing-landmarks-screen';
