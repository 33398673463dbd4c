export { PropertyDetailsScreen } from './property-details-screen';
