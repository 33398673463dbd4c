export { BrowsingMap, LIGHT_MAP_GROUND } from './browsing-map';
export { clusterListings, getClusterIconName, getLocationKey, type Cluster } from './clusters';
export { CustomMapView } from './custom-map-view';
export { DynamicMap, type AdditionalMarker } from './dynamic-map';
export { hasCoordinates } from './has-coordinates';
export { Map } from './map';
export { MapMarker, type MapMarkerProps } from './map-marker';
export { NoMap } from './no-map';
export {
  calculateInitialMapRegion,
  compareRegions,
  extractCoordinates,
  getInitialMapCoordinates,
} from './regions';
export { StaticMap } from './static-map';
