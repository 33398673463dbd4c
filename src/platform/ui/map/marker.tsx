import { Marker as NativeMarker } from 'react-native-maps';

import type { MarkerProps } from './types';

/** The last one on any map. A native press tells its place on the map, and not where the finger was. */
export const touch: { nativeEvent?: object } = {};

export function Marker({ coordinates: { latitude, longitude }, look, onPress, ...props }: MarkerProps) {
  return (
    <NativeMarker
      key={look}
      {...props}
      coordinate={{ latitude, longitude }}
      tracksViewChanges={false}
      onPress={() => onPress?.(touch)}
    />
  );
}
