import { Marker as NativeMarker } from 'react-native-maps';

import type { MarkerProps } from './types';

/** The last touch on any map. It says where the finger was; a native press tells only the place on the map. */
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
