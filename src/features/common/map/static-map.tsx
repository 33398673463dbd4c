import { memo, useState } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { FailedPicture, Image } from '@/design-system/image';
import { useTheme } from '@/design-system/theme';
import type { MapType } from '@/platform/ui/map';

import { hasCoordinates, type MaybeCoordinates } from './has-coordinates';
import { getMapImageUrl } from './map-image-url';
import { MAP_TEST_IDS } from './test-ids';

export type StaticMapProps = {
  coordinates: MaybeCoordinates;
  mapType?: MapType;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A picture of the map around a place, asked for at the size of its container. */
export const StaticMap = memo(function StaticMap({
  coordinates,
  mapType,
  onPress,
  testID = MAP_TEST_IDS.staticMap,
  style,
}: StaticMapProps) {
  const theme = useTheme();
  // Not whether a picture has failed: a list gives this frame to other places.
  const [failedSource, setFailedSource] = useState<string>();
  const [dimensions, setDimensions] = useState({ width: 0, height: 0 });

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setDimensions({ width: Math.ceil(layout.width), height: Math.ceil(layout.height) });

  const isMeasured = dimensions.width > 0 && dimensions.height > 0;
  const source =
    hasCoordinates(coordinates) && isMeasured
      ? getMapImageUrl({ coordinates, dimensions, theme, mapType })
      : undefined;

  const picture = { contentFit: 'cover', onPress, style: styles.picture } as const;

  return (
    <View testID={testID} onLayout={measure} style={style}>
      {source && source !== failedSource ? (
        <Image
          {...picture}
          testID={MAP_TEST_IDS.mapImage}
          accessibilityLabel="Map"
          source={source}
          onError={() => setFailedSource(source)}
        />
      ) : (
        <Image
          {...picture}
          testID={MAP_TEST_IDS.mapFallbackImage}
          accessibilityLabel="Map not available"
          name="trackedPropertiesPlaceholder"
        />
      )}
      {failedSource && <FailedPicture uri={failedSource} onCome={() => setFailedSource(undefined)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
});
