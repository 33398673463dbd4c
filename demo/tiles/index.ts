export { drawStaticMap, drawTile } from './draw-map';
export type { MapKind } from './palettes';
