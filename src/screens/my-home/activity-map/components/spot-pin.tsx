import { memo } from 'react';

import type { IconName } from '@/design-system/icon';
import { getClusterIconName, MapMarker, type Cluster } from '@/features/common/map';

import type { MapLocation } from '../locations';

const SELECTED_ZINDEX = 3000;
const PRICE_PIN = { size: 28, width: 56, height: 28 };
const CLUSTER_PIN_SIZE = 30;

type Props = {
  group: Cluster<MapLocation>;
  isSelected: boolean;
  isVisited: boolean;
  /** Gets the first location of the spot. */
  onPress: (location: MapLocation) => void;
};

function getMapPinForLocationState(
  { listingId }: MapLocation,
  isSelected: boolean,
  isVisited: boolean,
): IconName {
  const pin = listingId ? 'pricePin' : 'recentlySoldMapPinNarrow';
  if (isSelected) return `${pin}Selected`;
  return isVisited ? `${pin}Visited` : pin;
}

/** The price of a lone home, or the count of several. */
export const SpotPin = memo(function SpotPin({ group, isSelected, isVisited, onPress }: Props) {
  const [first] = group;
  const look =
    group.length > 1
      ? {
          size: CLUSTER_PIN_SIZE,
          iconName: getClusterIconName(isSelected, isVisited),
          overlayText: `${group.length}`,
          accessibilityLabel: `${group.length} homes, ${first.displayAddress}`,
        }
      : {
          ...PRICE_PIN,
          testID: `map-marker-${first.id}`,
          iconName: getMapPinForLocationState(first, isSelected, isVisited),
          overlayText: first.priceLabel,
          accessibilityLabel: `${first.description ?? first.priceLabel}, ${first.displayAddress}`,
        };

  return (
    <MapMarker
      {...look}
      coordinates={first.coordinates}
      fontGroup="fork"
      selected={isSelected}
      zIndex={isSelected ? SELECTED_ZINDEX : undefined}
      onPress={() => onPress(first)}
    />
  );
});
