import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import type { AppTheme } from '@/design-system/tokens';
import type { GetEvChargingStationsQuery } from '@/graphql';

import { formatChargerDistance } from '../charger-distance';

type Stations = NonNullable<GetEvChargingStationsQuery['eVChargingStations']>;
export type EvChargingStation = NonNullable<Stations['locations']>[number];

export const getActivePin = ({ colors }: AppTheme) =>
  ({
    icon: 'pinEvChargingStationActive',
    iconColor: colors.graphicIconsContrast,
    iconFill: colors.graphicIconsDefault,
  }) as const;

export function PropertyEVChargingCard({ station }: { station: EvChargingStation }) {
  const { address, postcode, distance, numberOfConnectors } = station;
  const theme = useTheme();
  const { icon, iconColor, iconFill } = getActivePin(theme);

  return (
    <View testID="property-ev-charging-card-container" accessible style={styles.card}>
      <Icon name={icon} size={theme.sizes.iconSizeLarge} color={iconColor} fill={iconFill} />
      <Column flex={1}>
        <Text fontGroup="fork" fontFamily="bodySemiBold" numberOfLines={1}>
          {`${address}, ${postcode}`}
        </Text>
        <Text fontGroup="fork">{formatChargerDistance(distance)}</Text>
        <Text fontGroup="fork">
          {`${numberOfConnectors} charging ${numberOfConnectors === 1 ? 'point' : 'points'}`}
        </Text>
      </Column>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  card: {
    width: '100%',
    maxWidth: sizes.inputMaxWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S300,
    padding: space.S400,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
    boxShadow: `0 ${space.S060}px ${space.S200}px ${colors.palette.blackA3}`,
  },
}));
