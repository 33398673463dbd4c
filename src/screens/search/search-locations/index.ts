export { SearchLocationsScreen } from './search-locations-screen';
