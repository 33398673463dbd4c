import { Marker as NativeMarker } from 'react-native-maps';

import type { MarkerProps } from './types';

let lastTouch: object | undefined;

/** To be called for each touch on a map. It says where the finger is; a native press tells only the place on the map. */
export function noteTouch(nativeEvent: object): void {
  lastTouch = nativeEvent;
}

/** The touch that has made a press, for that press alone: the next one may be a screen reader's, which touches nothing. */
export function takeTouch(): { nativeEvent?: object } {
  const nativeEvent = lastTouch;
  lastTouch = undefined;
  return { nativeEvent };
}

export function Marker({ coordinates: { latitude, longitude }, look, onPress, ...props }: MarkerProps) {
  return (
    <NativeMarker
      // Google's map takes the name of a marker only as that is made.
      key={`${look}, ${props.accessibilityLabel}`}
      {...props}
      coordinate={{ latitude, longitude }}
      tracksViewChanges={false}
      onPress={() => onPress?.(takeTouch())}
    />
  );
}
