export { StreetviewPanorama } from './streetview-panorama';
