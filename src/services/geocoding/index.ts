export { getLocationByPostcode } from './get-location-by-postcode';
