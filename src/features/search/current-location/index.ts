export { CurrentLocation, testIds } from './current-location';
export { CurrentLocationContainer, type SelectedLocation } from './current-location-container';
export { useLocation } from './use-location';
