import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import type { IconName } from '@/design-system/icon';
import { navigate, SCREEN, type PropertyMapRouteParams } from '@/navigation';
import type { MapRegion, MapType } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';

import { hasCoordinates } from './has-coordinates';
import { MapMarker } from './map-marker';
import { PlaceMap } from './place-map';
import { MAP_TEST_IDS } from './test-ids';

export type AdditionalMarker = {
  coordinates: Coordinates;
  icon?: IconName;
  iconColor?: string;
  iconFill?: string;
  pinSize?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
};

export type DynamicMapProps = PropertyMapRouteParams & {
  mapType?: MapType;
  deltas?: Pick<MapRegion, 'latitudeDelta' | 'longitudeDelta'>;
  zoomEnabled?: boolean;
  scrollEnabled?: boolean;
  liteMode?: boolean;
  icon?: IconName;
  pinSize?: number;
  additionalMarkers?: readonly AdditionalMarker[];
  expandButton?: boolean;
  /** Answer false to keep the full-screen map from opening. */
  onPress?: () => boolean | void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A small live map of one place, which opens the full-screen map. */
export const DynamicMap = memo(function DynamicMap({
  coordinates: { latitude, longitude },
  mapType = 'standard',
  deltas = { latitudeDelta: 0.003, longitudeDelta: 0.003 },
  zoomEnabled,
  scrollEnabled,
  liteMode,
  icon = 'pinHomeCombined',
  pinSize = 68,
  additionalMarkers = [],
  expandButton = true,
  onPress,
  testID = MAP_TEST_IDS.dynamicMap,
  style,
  ...routeParams
}: DynamicMapProps) {
  const coordinates = { latitude, longitude };

  function expand() {
    if (!hasCoordinates(coordinates) || onPress?.() === false) return;
    navigate(SCREEN.PROPERTY_MAP, { coordinates, ...routeParams });
  }

  return (
    <View testID={testID} style={[styles.container, style]}>
      <PlaceMap
        testID={MAP_TEST_IDS.nativeMap}
        region={{ ...coordinates, ...deltas }}
        mapType={mapType}
        zoomEnabled={zoomEnabled}
        scrollEnabled={scrollEnabled}
        liteMode={liteMode}
        onPress={expand}
      >
        <MapMarker
          testID={MAP_TEST_IDS.marker}
          coordinates={coordinates}
          iconName={icon}
          size={pinSize}
          // Above its neighbours' pins.
          zIndex={1}
          onPress={expand}
        />
        {additionalMarkers.map(({ icon: iconName = 'pinFilled', pinSize: size = 34, ...marker }, index) => (
          <MapMarker
            key={index}
            testID={`${MAP_TEST_IDS.marker}-additional-${index}`}
            iconName={iconName}
            size={size}
            {...marker}
          />
        ))}
      </PlaceMap>
      {expandButton && (
        <View style={styles.expandButton}>
          <Button
            testID={MAP_TEST_IDS.expandButton}
            variant="unfilled"
            icon="fullscreen"
            accessibilityLabel="Expand map"
            accessibilityHint="Displays the map in a larger format"
            onPress={expand}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create((theme) => ({
  container: {
    minHeight: 240,
    alignItems: 'flex-end',
    padding: theme.space.S400,
    overflow: 'hidden',
    backgroundColor: theme.colors.graphicBackgroundAccent,
  },
  expandButton: {
    zIndex: 1,
    borderRadius: theme.radii.button,
    backgroundColor: theme.colors.graphicBackgroundDefault,
    boxShadow: `0 ${theme.space.S060}px ${theme.space.S200}px ${theme.colors.palette.blackA3}`,
  },
}));
