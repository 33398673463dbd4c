import { Marker as NativeMarker } from 'react-native-maps';

import type { MarkerProps } from './types';

export function Marker({ coordinates: { latitude, longitude }, onPress, ...props }: MarkerProps) {
  return (
    <NativeMarker
      {...props}
      coordinate={{ latitude, longitude }}
      tracksViewChanges={false}
      onPress={() => onPress?.()}
    />
  );
}
