import { Marker as NativeMarker } from 'react-native-maps';

import type { MarkerProps } from './types';

export function Marker({ coordinates: { latitude, longitude }, look, onPress, ...props }: MarkerProps) {
  return (
    <NativeMarker
      key={look}
      {...props}
      coordinate={{ latitude, longitude }}
      tracksViewChanges={false}
      onPress={() => onPress?.()}
    />
  );
}
