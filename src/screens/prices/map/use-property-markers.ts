import { useMemo, useState } from 'react';

import { getLocationKey, type Cluster } from '@/features/common/map';
import type { Coordinates } from '@/utils/coordinates';
import { useLatest } from '@/utils/hooks';

import type { SoldPriceMapItem } from './map-items';

export type SoldCluster = Cluster<SoldPriceMapItem>;

/** How the open property was reached: by its pin or by its card. */
export type VisitType = 'map' | 'card';

/** A property that was opened from a cluster's list leaves the cluster selected. */
export type Selection = { property?: { uprn: string; visitType: VisitType }; cluster?: SoldCluster };

export type PropertyMarkers = ReturnType<typeof usePropertyMarkers>;

const NONE: ReadonlySet<string> = new Set();

/** Every answer builds its clusters anew, so they are known by their place. */
export const isSameCluster = (cluster: SoldCluster, other: SoldCluster | undefined) =>
  other !== undefined && getLocationKey(cluster[0]) === getLocationKey(other[0]);

/** What the user has selected and visited. The handlers never change, so that no pin or card redraws for them. */
export function usePropertyMarkers(
  selectedUprn: string | undefined,
  onPinPress: (place: Coordinates) => void,
) {
  const [selection, setSelection] = useState<Selection>(
    selectedUprn ? { property: { uprn: selectedUprn, visitType: 'map' } } : {},
  );
  const [visitedMarkers, setVisitedMarkers] = useState(NONE);
  const [visitedClusters, setVisitedClusters] = useState(NONE);
  const latestPinPress = useLatest(onPinPress);

  const handlers = useMemo(
    () => ({
      onMarkerPress(item: SoldPriceMapItem) {
        setSelection({ property: { uprn: item.uprn, visitType: 'map' } });
        setVisitedMarkers((uprns) => new Set([...uprns, item.uprn]));
        latestPinPress.current(item.location.coordinates);
      },
      onClusterMarkerPress(cluster: SoldCluster) {
        setSelection((selected) => (isSameCluster(cluster, selected.cluster) ? {} : { cluster }));
        setVisitedClusters((uprns) => new Set([...uprns, ...cluster.map(({ uprn }) => uprn)]));
        latestPinPress.current(cluster[0].location.coordinates);
      },
      onOpenPage: (uprn: string) =>
        setSelection(({ cluster }) => ({ cluster, property: { uprn, visitType: 'card' } })),
      deselectMapMarker: () => setSelection(({ cluster }) => ({ cluster })),
      deselectAll: () => setSelection({}),
    }),
    [latestPinPress],
  );

  return { selection, visitedMarkers, visitedClusters, ...handlers };
}
