import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { formatChargerDistance } from '../../charger-distance';
import { getCoordinates, getPageTaxonomy } from '../listing-details';
import type { ListingSectionProps } from '../section-props';
import { useNearestCharger } from '../use-nearest-charger';

export function NearestCharger({ listing }: ListingSectionProps) {
  const navigation = useAppNavigation();
  const { charger } = useNearestCharger(listing);
  if (!charger) return null;

  function handleNearestEvChargingStationPress() {
    const coordinates = getCoordinates(listing);
    if (coordinates) navigation.navigate(SCREEN.PROPERTY_EV_CHARGING, { coordinates });
    trackEvent({ eventName: 'Click EV Charging', taxonomy: getPageTaxonomy(listing) });
  }

  return (
    <PropertyNearestEvChargingStation
      nearestDistance={charger.distance}
      onPress={handleNearestEvChargingStationPress}
    />
  );
}

type RowProps = { nearestDistance: number; onPress: () => void };

function PropertyNearestEvChargingStation({ nearestDistance, onPress }: RowProps) {
  return (
    <Pressable
      testID="property-nearest-ev-charging-station"
      role="button"
      onPress={onPress}
      style={styles.box}
    >
      <Icon testID="property-nearest-ev-charging-station-icon" name="evChargingStation" />
      <Text fontFamily="bodySemiBold" align="center" style={styles.text}>
        {`${formatChargerDistance(nearestDistance)} to nearest EV charger`}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.S200,
    marginTop: space.S200,
    padding: space.S300,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[400],
  },
  text: { flexShrink: 1 },
}));
