export { STREET_VIEW_KIND, StreetView } from './street-view';
