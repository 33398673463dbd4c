import { StyleSheet } from 'react-native-unistyles';

import { usePress } from '@/design-system/pressable';
import { useTheme } from '@/design-system/theme';
import { MapView, type MapViewProps } from '@/platform/ui/map';

import { StaticMap } from './static-map';

type Props = Omit<MapViewProps, 'isDark' | 'fallback'>;

/** The live map in the app's theme, or a picture of the same place where the device has no live map. */
export function PlaceMap(props: Props) {
  const { isDark } = useTheme();
  const { region, mapType, onPress } = props;
  const press = usePress(onPress);

  return (
    <MapView
      {...props}
      onPress={press}
      isDark={isDark}
      fallback={<StaticMap coordinates={region} mapType={mapType} onPress={onPress} style={styles.picture} />}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', inset: 0 },
});
