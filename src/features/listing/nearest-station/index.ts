export { PropertyNearestStation } from './property-nearest-station';
