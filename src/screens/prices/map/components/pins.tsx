import { memo, useMemo } from 'react';

import { space } from '@/design-system/tokens';
import { clusterListings, getLocationKey, MapMarker } from '@/features/common/map';

import type { SoldPriceMapItem } from '../map-items';
import { buildShortPriceTitle, getIsRecentlySoldStatus } from '../market-status';
import { isSameCluster, type PropertyMarkers, type SoldCluster } from '../use-property-markers';
import { CombinationClusterMapMarker } from './combination-cluster-map-marker';

const PIN_DIMENSIONS = { width: 56, height: 28, centerOffset: { x: 0, y: -30 } };
const CLUSTER_PIN_DIMENSIONS = { width: 24, height: 28, centerOffset: { x: 0, y: -23 } };
const OFF_MARKET_PIN_DIMENSIONS = { SELECTED: 12, DESELECTED: 10 };

const SELECTED_PIN_ZINDEX = 3000;
const SOLD_PIN_OR_CLUSTER_ZINDEX = 2000;
const OFF_MARKET_CLUSTER_ZINDEX = 1999;
const OFF_MARKET_DOT_ZINDEX = 1998;

type PinState = { isSelected: boolean; isVisited: boolean };

/** The ending of a pin's icon name. */
const lookOf = ({ isSelected, isVisited }: PinState) =>
  isSelected ? 'Selected' : isVisited ? 'Visited' : '';

type Props = { items: readonly SoldPriceMapItem[]; markers: PropertyMarkers };

export function SoldPins({ items, markers }: Props) {
  const { singleListings: singles, clusteredListings: clusters } = useMemo(
    () => clusterListings(items),
    [items],
  );
  const { selection, visitedMarkers, visitedClusters } = markers;
  const openUprn = selection.property?.uprn;

  return (
    <>
      {singles.map((item) => (
        <MapMarkerItem
          key={item.uprn}
          item={item}
          isSelected={item.uprn === openUprn}
          isVisited={visitedMarkers.has(item.uprn)}
          onPress={markers.onMarkerPress}
        />
      ))}
      {clusters.map((cluster) => (
        <ClusterMapMarkerItem
          key={getLocationKey(cluster[0])}
          cluster={cluster}
          isSelected={
            isSameCluster(cluster, selection.cluster) || cluster.some(({ uprn }) => uprn === openUprn)
          }
          isVisited={cluster.every(({ uprn }) => visitedClusters.has(uprn))}
          onPress={markers.onClusterMarkerPress}
        />
      ))}
    </>
  );
}

type ItemProps = PinState & { item: SoldPriceMapItem; onPress: (item: SoldPriceMapItem) => void };

/** A price for a recent sale that has one, and a dot for any other home. */
const MapMarkerItem = memo(function MapMarkerItem({ item, onPress, ...state }: ItemProps) {
  const { isSelected } = state;
  const pin = { coordinates: item.location.coordinates, selected: isSelected, onPress: () => onPress(item) };

  const price = getIsRecentlySoldStatus(item.lastSale) && buildShortPriceTitle(item.lastSale?.price);

  if (!price) {
    return (
      <MapMarker
        {...pin}
        testID="off-market-marker-pin"
        accessibilityLabel={item.address}
        iconName={`offMarketMapPin${lookOf(state)}`}
        size={OFF_MARKET_PIN_DIMENSIONS[isSelected ? 'SELECTED' : 'DESELECTED']}
        zIndex={isSelected ? SELECTED_PIN_ZINDEX : OFF_MARKET_DOT_ZINDEX}
        padding={space.S200}
      />
    );
  }

  return (
    <MapMarker
      {...pin}
      {...PIN_DIMENSIONS}
      testID="marker-pin"
      accessibilityLabel={`${price}, ${item.address}`}
      iconName={`recentlySoldMapPinNarrow${lookOf(state)}`}
      overlayText={price}
      fontGroup="fork"
      zIndex={isSelected ? SELECTED_PIN_ZINDEX : SOLD_PIN_OR_CLUSTER_ZINDEX}
    />
  );
});

type ClusterProps = PinState & { cluster: SoldCluster; onPress: (cluster: SoldCluster) => void };

const ClusterMapMarkerItem = memo(function ClusterMapMarkerItem({
  cluster,
  onPress,
  ...state
}: ClusterProps) {
  const [{ location, address }] = cluster;
  const sold = cluster.filter(({ lastSale }) => getIsRecentlySoldStatus(lastSale)).length;
  const offMarket = cluster.length - sold;
  const restingZIndex = sold > 0 ? SOLD_PIN_OR_CLUSTER_ZINDEX : OFF_MARKET_CLUSTER_ZINDEX;

  const place = `${location.coordinates.latitude}-${location.coordinates.longitude}`;
  const pin = {
    coordinates: location.coordinates,
    accessibilityLabel: `${cluster.length} homes, ${address}`,
    selected: state.isSelected,
    zIndex: state.isSelected ? SELECTED_PIN_ZINDEX : restingZIndex,
    onPress: () => onPress(cluster),
  };

  return sold > 0 && offMarket > 0 ? (
    <CombinationClusterMapMarker
      {...pin}
      testID={`combination-cluster-${place}`}
      iconName={`combinationClusterMapPin${lookOf(state)}`}
      counts={{ sold, offMarket }}
    />
  ) : (
    <MapMarker
      {...pin}
      {...CLUSTER_PIN_DIMENSIONS}
      testID={`cluster-${place}`}
      iconName={`${sold > 0 ? 'recentlySold' : 'offMarket'}ClusterMapPin${lookOf(state)}`}
      overlayText={String(cluster.length)}
      // Three digits are wider than the pin.
      fontGroup={cluster.length < 100 ? 'ladle' : 'knife'}
    />
  );
});
