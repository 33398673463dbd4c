// Reached through `import()` only, so that the map library stays out of the first script.
import L from 'leaflet';

import { MAP_TILE_URL } from '@/config';
import type { Coordinates } from '@/utils/coordinates';

import './browser-map.css';
import type { MapRegion } from './types';

const MIN_ZOOM = 5;
const MAX_ZOOM = 19;

/** The library stacks markers by their height on the screen; a step of ours has to outweigh that. */
const Z_INDEX_STEP = 10_000;

type Options = { canZoom: boolean; canScroll: boolean; onPress: () => void };

export type BrowserMap = ReturnType<typeof createBrowserMap>;

export function createBrowserMap(element: HTMLElement, { canZoom, canScroll, onPress }: Options) {
  const map = L.map(element, {
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    zoomControl: false,
    attributionControl: false,
    trackResize: false,
    boxZoom: false,
    dragging: canScroll,
    keyboard: canScroll && canZoom,
    scrollWheelZoom: canZoom,
    touchZoom: canZoom,
    doubleClickZoom: canZoom,
  });
  map.on('click', onPress);

  const sizeWatcher = new ResizeObserver(() => map.invalidateSize(false));
  sizeWatcher.observe(element);

  return {
    showRegion({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): void {
      const bounds = L.latLngBounds(
        [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
        [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
      );
      map.setView([latitude, longitude], map.getBoundsZoom(bounds), { animate: false });
    },

    /** Answers the function that takes them off again. */
    showTiles(kind: 'light' | 'dark' | 'satellite'): () => void {
      const tiles = L.tileLayer(MAP_TILE_URL.replace('{kind}', kind), { maxZoom: MAX_ZOOM }).addTo(map);
      return () => void tiles.remove();
    },

    /** Answers the function that takes it off again. */
    addMarker(html: HTMLElement, at: Coordinates, zIndex: number, onMarkerPress: () => void): () => void {
      const marker = L.marker([at.latitude, at.longitude], {
        icon: L.divIcon({ html, className: '', iconSize: [0, 0] }),
        zIndexOffset: zIndex * Z_INDEX_STEP,
        keyboard: false,
      });
      marker.on('click', onMarkerPress).addTo(map);
      return () => void marker.remove();
    },

    remove(): void {
      sizeWatcher.disconnect();
      // A zoom under way ends by a timer that `remove` leaves running, and that fails on a removed map.
      Object.assign(map, { _animatingZoom: false });
      map.remove();
    },
  };
}
