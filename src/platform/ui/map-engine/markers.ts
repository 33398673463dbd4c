import L from 'leaflet';

import type { Coordinates } from '@/utils/coordinates';

/** Markers lie over each other by their height on the screen; a step has to outweigh that. */
const Z_INDEX_STEP = 10_000;

/** How far beyond each edge sight reaches, in parts of the map's size, so that a drag uncovers no bare ground. */
const SIGHT_MARGIN = 0.5;

/** From the map's edges to the marker that the keyboard has reached. */
const FOCUS_MARGIN = 60;

type MarkerEvents = {
  onPress: (event: Event) => void;
  /** The map has come near the marker for the first time. */
  onSight: () => void;
};

type Marker = MarkerEvents & { element: HTMLElement; at: L.LatLng; zIndex: number };

/**
 * All markers of a map. Leaflet's own each listen to the map, and look through the others' listeners first: fine for
 * ten, and slow for a thousand.
 */
export function createMarkers(map: L.Map, moveByApp: (move: () => void) => void) {
  const { mapPane, markerPane } = map.getPanes();
  const markers = new Map<Element, Marker>();
  const unseen = new Set<Marker>();
  let hasView = false;
  let isLookDue = false;

  function place({ element, at, zIndex }: Marker, { x, y } = map.latLngToLayerPoint(at)) {
    // In three dimensions each marker is a layer of its own, which a drag moves without painting it.
    element.style.transform = `translate3d(${x}px, ${y}px, 0)`;
    element.style.zIndex = `${y + zIndex * Z_INDEX_STEP}`;
  }

  function look() {
    isLookDue = false;
    if (!hasView || unseen.size === 0) return;
    const sight = map.getBounds().pad(SIGHT_MARGIN);
    for (const marker of unseen) {
      if (!sight.contains(marker.at)) continue;
      unseen.delete(marker);
      marker.onSight();
    }
  }

  // Leaflet tells a press from the end of a drag. What this layer hears goes no further, and so not to the map.
  const options: L.InteractiveLayerOptions = { bubblingMouseEvents: false };
  const layer = L.layerGroup([], options).addTo(map);
  map.whenReady(() => {
    hasView = true;
    layer.addInteractiveTarget(markerPane);
    look();
  });
  map.on('zoom viewreset', () => markers.forEach((marker) => place(marker)));
  map.on('move resize', look);
  map.on('zoomanim', ({ center, zoom }) => {
    const corner = map.project(center, zoom).subtract(map.getSize().divideBy(2));
    const origin = corner.add(L.DomUtil.getPosition(mapPane)).round();
    markers.forEach((marker) => place(marker, map.project(marker.at, zoom).subtract(origin).round()));
  });

  const findMarker = ({ target }: Event) =>
    target instanceof Element ? markers.get(target.closest('.map-marker') ?? target) : undefined;

  layer.on('click', ({ originalEvent }) => findMarker(originalEvent)?.onPress(originalEvent));
  // Heard here, so that a double press on a marker doesn't reach the map.
  layer.on('dblclick', () => undefined);
  layer.on('keydown', ({ originalEvent }) => {
    if (originalEvent.key !== 'Enter' && originalEvent.key !== ' ') return;
    originalEvent.preventDefault();
    findMarker(originalEvent)?.onPress(originalEvent);
  });

  markerPane.addEventListener('focusin', (event) => {
    const marker = findMarker(event);
    if (!marker?.element.matches(':focus-visible')) return;
    moveByApp(() => map.panInside(marker.at, { padding: [FOCUS_MARGIN, FOCUS_MARGIN] }));
  });

  return function addMarker(
    element: HTMLElement,
    { latitude, longitude }: Coordinates,
    events: MarkerEvents,
  ) {
    const marker: Marker = { ...events, element, at: L.latLng(latitude, longitude), zIndex: 0 };
    element.classList.add('map-marker', 'leaflet-interactive', 'leaflet-zoom-animated');
    markers.set(element, marker);
    unseen.add(marker);
    if (hasView) place(marker);
    markerPane.append(element);

    // Once for all that come together.
    if (!isLookDue) queueMicrotask(look);
    isLookDue = true;

    return {
      setZIndex(zIndex: number) {
        marker.zIndex = zIndex;
        if (hasView) place(marker);
      },
      remove() {
        markers.delete(element);
        unseen.delete(marker);
        element.remove();
      },
    };
  };
}
