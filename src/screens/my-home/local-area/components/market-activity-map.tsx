import { memo } from 'react';

import { LoadFailed } from '@/design-system/load-failed';
import { Skeleton } from '@/design-system/skeleton';
import { DynamicMap, extractCoordinates, hasCoordinates, type AdditionalMarker } from '@/features/common/map';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { MY_HOME_LOCAL_MAP_MARKERS_QUERY, type MyHomeLocalMapMarkersQuery } from '@/graphql';
import { useQuery } from '@/services/network';

import { joinPriceBands } from '../../nearby-listings';

const DELTAS = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
const MAP_HEIGHT = 240;

/** A press on a pin is a press on the map, or the pins would be holes in it. */
function getLocalMapMarkers(
  { buyerDemandData }: NonNullable<MyHomeLocalMapMarkersQuery['property']>,
  onPress: (() => void) | undefined,
): AdditionalMarker[] {
  return extractCoordinates(joinPriceBands(buyerDemandData)).map((coordinates) => ({
    coordinates,
    icon: 'forSaleMapPin',
    onPress,
  }));
}

/** The home among the listings of its price bands. Without `onPress` it is a picture only. */
export const MarketActivityMap = memo(function MarketActivityMap({
  property: { uprn, address },
  onPress,
}: {
  property: MyHomeProperty;
  onPress?: () => void;
}) {
  const isPlaced = hasCoordinates(address);
  const { data, loading, error, refetch } = useQuery(MY_HOME_LOCAL_MAP_MARKERS_QUERY, {
    variables: { uprn },
    skip: !isPlaced,
  });

  if (loading) return <Skeleton width="auto" height={MAP_HEIGHT} />;
  if (error && !data)
    return <LoadFailed message="We couldn’t load the homes around yours." onRetry={refetch} />;
  if (!isPlaced || !data?.property) return null;

  return (
    <DynamicMap
      testID="market-activity-map"
      uprn={uprn}
      title="Market Activity Map"
      coordinates={address}
      deltas={DELTAS}
      zoomEnabled={false}
      scrollEnabled={false}
      liteMode
      expandButton={onPress !== undefined}
      additionalMarkers={getLocalMapMarkers(data.property, onPress)}
      onPress={() => {
        onPress?.();
        return false;
      }}
    />
  );
});
