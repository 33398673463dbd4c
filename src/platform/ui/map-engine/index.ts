export type { BrowserMap, BrowserMarker } from './browser-map';
export { mapEngine } from './map-engine';
