export { MapView } from './map-view';
export { Marker } from './marker';
export { Polygon } from './polygon';
export type { MapBounds, MapHandle, MapRegion, MapType, MapViewProps, PolygonProps } from './types';
