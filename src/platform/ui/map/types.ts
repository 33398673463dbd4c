import type { ReactNode, Ref } from 'react';

import type { Coordinates } from '@/utils/coordinates';

/** A centre, and how many degrees are to be seen around it. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapBounds = { northEast: Coordinates; southWest: Coordinates };

type MapInsets = { top: number; right: number; bottom: number; left: number };

export type MapType = 'standard' | 'satellite';

/** There from the moment the map is ready. Its moves glide, and are reported as no gesture. */
export type MapHandle = {
  /** Larger is closer, and it need not be whole: at 15 a street fills a phone. */
  getZoom: () => Promise<number>;
  getBounds: () => Promise<MapBounds>;
  /** Keeps the zoom. */
  moveTo: (centre: Coordinates) => void;
  showRegion: (region: MapRegion) => void;
  /** Shows all the points, and keeps them this far from the edges. */
  fit: (points: readonly Coordinates[], insets: MapInsets) => void;
};

/** What the finger, the mouse or a key has told. */
type MapPress = { nativeEvent?: object };

/** The map fills its parent. */
export type MapViewProps = {
  /** Shown at first, and again when its numbers change. Nothing else undoes a move of the user's. */
  region: MapRegion;
  mapType: MapType;
  isDark: boolean;
  zoomEnabled?: boolean;
  scrollEnabled?: boolean;
  /** A map that only shows, and cannot be moved. */
  liteMode?: boolean;
  /** Never asks for the permission. Android looks for it only when this is switched on. */
  showsUserLocation?: boolean;
  /** How much of the map's foot is covered. Android keeps its logo and its centre clear of that. */
  bottomInset?: number;
  /** The map has its size and can be asked and moved. A change of theme may make it ready again. */
  onReady?: () => void;
  /** The user has begun to move the map. */
  onGestureStart?: () => void;
  /** A move has come to rest. The app's own moves and a change of size are no gesture. */
  onRegionChangeComplete?: (region: MapRegion, details: { isGesture: boolean }) => void;
  /** Not for a press on a marker. */
  onPress?: (event?: MapPress) => void;
  onDoublePress?: (event?: MapPress) => void;
  testID?: string;
  ref?: Ref<MapHandle>;
  /** Drawn instead where no live map can be had. */
  fallback: ReactNode;
  /** Markers and polygons. */
  children?: ReactNode;
};

export type MarkerProps = {
  coordinates: Coordinates;
  /** The point of the drawing that stands on the place, in fractions of its width and height. */
  anchor: { x: number; y: number };
  /** Android captures the drawing once, and again only when this text changes. */
  look: string;
  zIndex?: number;
  onPress?: (event?: MapPress) => void;
  /** Makes the marker a button for keyboards and screen readers. */
  accessibilityLabel?: string;
  testID?: string;
  /** One view. Android captures it to its edges, and nothing beside it. */
  children: ReactNode;
};

/** Lies below all markers, and takes no presses. */
export type PolygonProps = {
  coordinates: readonly Coordinates[];
  strokeColor: string;
  strokeWidth: number;
  fillColor: string;
  testID?: string;
};
