export { CurrentLocationContainer, type SelectedLocation } from './current-location-container';
export { useLocation } from './use-location';
