export { ListingFloorplansScreen } from './listing-floorplans-screen';
