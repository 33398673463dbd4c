export { MyHomeListingCardScreen } from './my-home-listing-card-screen';
