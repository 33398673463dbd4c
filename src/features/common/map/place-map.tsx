import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { useTheme } from '@/design-system/theme';
import { MapView } from '@/platform/ui/map';

import { StaticMap } from './static-map';

type Props = Omit<ComponentProps<typeof MapView>, 'isDark' | 'fallback'>;

/** The live map in the app's theme, or a picture of the same place where the device has no live map. */
export function PlaceMap(props: Props) {
  const { isDark } = useTheme();
  const { region, mapType, onPress } = props;

  return (
    <MapView
      {...props}
      isDark={isDark}
      fallback={<StaticMap coordinates={region} mapType={mapType} onPress={onPress} style={styles.picture} />}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', inset: 0 },
});
