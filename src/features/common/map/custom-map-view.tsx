import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { MapType } from '@/platform/ui/map';

import type { MaybeCoordinates } from './has-coordinates';
import { MapMarker } from './map-marker';
import { PlaceMap } from './place-map';

const SPAN = 0.008;

type Props = { coordinates: MaybeCoordinates; mapType?: MapType; testID?: string };

/** A live map of one place that fills its container. */
export const CustomMapView = memo(function CustomMapView({
  coordinates,
  mapType = 'standard',
  testID,
}: Props) {
  const { latitude, longitude } = coordinates ?? {};
  if (latitude == null || longitude == null) return null;

  return (
    <View style={styles.ground}>
      <PlaceMap
        testID={testID}
        region={{ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN }}
        mapType={mapType}
        scrollEnabled
        zoomEnabled
      >
        <MapMarker coordinates={{ latitude, longitude }} iconName="pinHomeCombined" size={68} />
      </PlaceMap>
    </View>
  );
});

const styles = StyleSheet.create((theme) => ({
  ground: { position: 'absolute', inset: 0, backgroundColor: theme.colors.graphicBackgroundAccent },
}));
