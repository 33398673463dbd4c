import { memo, useCallback } from 'react';

import { getClusterIconName, hasCoordinates, MapMarker, type Cluster } from '@/features/common/map';
import type { ListingItem } from '@/features/listing/model';
import { useIsListingSaved } from '@/features/listing/saved';
import { isDeepEqual } from '@/utils/equal';

import { getCenterOffset, getIconForMapMarker, isPricePin } from '../pin-icons';

const PIN = { size: 20 };
const PRICE_PIN = { size: 40, width: 100, height: 40 };
const CLUSTER_PIN_SIZE = 30;

/** Or single pins nearby would hide its count. */
const CLUSTER_ZINDEX = 1;
const SELECTED_PIN_ZINDEX = 999;
const SELECTED_CLUSTER_ZINDEX = 1000;

type PinState = { selected: boolean; visited: boolean };

type ListingPinProps = PinState & {
  item: ListingItem;
  zoomLevel: number;
  onMarkerPress: (listing: ListingItem) => void;
};

export const MapMarkerItem = memo(function MapMarkerItem({
  item,
  selected,
  visited,
  zoomLevel,
  onMarkerPress,
}: ListingPinProps) {
  const isSaved = useIsListingSaved(item.listingId);
  const press = useCallback(() => onMarkerPress(item), [onMarkerPress, item]);

  const coordinates = item.location?.coordinates;
  if (!hasCoordinates(coordinates)) return null;

  const iconName = getIconForMapMarker(isSaved, selected, zoomLevel, visited);
  return (
    <MapMarker
      testID="marker-pin"
      accessibilityLabel={[item.pricing.label, item.title, item.address].filter(Boolean).join(', ')}
      coordinates={coordinates}
      iconName={iconName}
      centerOffset={getCenterOffset(iconName)}
      {...(isPricePin(iconName) ? { ...PRICE_PIN, overlayText: item.shortPriceTitle } : PIN)}
      selected={selected}
      zIndex={selected ? SELECTED_PIN_ZINDEX : undefined}
      onPress={press}
    />
  );
});

type ClusterPinProps = PinState & {
  group: Cluster<ListingItem>;
  onPress: (group: Cluster<ListingItem>) => void;
};

// Compared by content, as hiding one home builds all groups anew.
export const ClusterPin = memo(function ClusterPin({ group, selected, visited, onPress }: ClusterPinProps) {
  const [{ location, address }] = group;
  if (!hasCoordinates(location?.coordinates)) return null;

  return (
    <MapMarker
      testID="cluster-pin"
      accessibilityLabel={`${group.length} homes, ${address}`}
      coordinates={location.coordinates}
      iconName={getClusterIconName(selected, visited)}
      size={CLUSTER_PIN_SIZE}
      overlayText={String(group.length)}
      selected={selected}
      zIndex={selected ? SELECTED_CLUSTER_ZINDEX : CLUSTER_ZINDEX}
      onPress={() => onPress(group)}
    />
  );
}, isDeepEqual);
