export { MapView } from './map-view';
export { Marker } from './marker';
export type { MapRegion, MapType } from './types';
