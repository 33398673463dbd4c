import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Coordinates } from '@/utils/coordinates';

/** A centre, and how many degrees are to be seen around it. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapType = 'standard' | 'satellite';

/** The map fills its parent. */
export type MapViewProps = {
  region: MapRegion;
  mapType: MapType;
  isDark: boolean;
  zoomEnabled?: boolean;
  scrollEnabled?: boolean;
  /** A map that only shows, and cannot be moved. */
  liteMode?: boolean;
  onPress?: () => void;
  testID?: string;
  /** Drawn instead where no live map can be had. */
  fallback: ReactNode;
  /** Markers. */
  children?: ReactNode;
};

export type MarkerProps = {
  coordinates: Coordinates;
  /** The point of the drawing that stands on the place, in fractions of its width and height. */
  anchor: { x: number; y: number };
  zIndex?: number;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Android captures this once: give a marker whose look changes a new key. */
  children: ReactNode;
};
