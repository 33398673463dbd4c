import { useCallback, useMemo, useState } from 'react';

import { clusterListings, getLocationKey, type Cluster } from '@/features/common/map';
import type { ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';

import { trackMapEvent } from './map-analytics';

const NOBODY: ReadonlySet<string> = new Set();

const adding = (listings: readonly ListingItem[]) => (ids: ReadonlySet<string>) =>
  new Set([...ids, ...listings.map(({ listingId }) => listingId)]);

/** The pins, and what the user has done with them. The handlers never change, so that no pin redraws for them. */
export function usePinSelection(listings: readonly ListingItem[], taxonomy: Taxonomy) {
  const { singleListings, clusteredListings } = useMemo(() => clusterListings(listings), [listings]);
  const [visitedListings, setVisitedListings] = useState(NOBODY);
  const [visitedInClusters, setVisitedInClusters] = useState(NOBODY);

  // It is the spot that is selected: its card follows the answers, and goes with its last home.
  const [spot, setSpot] = useState<string>();
  const selectedListing = singleListings.find((listing) => getLocationKey(listing) === spot);
  const selectedCluster = clusteredListings.find(([first]) => getLocationKey(first) === spot);
  if (spot && !selectedListing && !selectedCluster) setSpot(undefined);

  const toggleSpot = useCallback((listing: ListingItem) => {
    const pressed = getLocationKey(listing);
    setSpot((selected) => (selected === pressed ? undefined : pressed));
  }, []);

  return {
    singleListings,
    clusteredListings,
    selectedListing,
    selectedCluster,
    visitedListings,
    visitedInClusters,
    deselect: useCallback(() => setSpot(undefined), []),
    pressListing: useCallback(
      (listing: ListingItem) => {
        toggleSpot(listing);
        setVisitedListings(adding([listing]));
        trackMapEvent('pin', taxonomy, [listing]);
      },
      [toggleSpot, taxonomy],
    ),
    pressCluster: useCallback(
      (group: Cluster<ListingItem>) => {
        toggleSpot(group[0]);
        setVisitedInClusters(adding(group));
        trackMapEvent('cluster', taxonomy, group);
      },
      [toggleSpot, taxonomy],
    ),
  };
}
