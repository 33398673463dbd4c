import type { IconName } from '@/design-system/icon';
import { groupBy } from '@/utils/list';

import type { Located } from './regions';

export type Cluster<Listing> = [Listing, ...Listing[]];

type ListingClusters<Listing> = { clusteredListings: Cluster<Listing>[]; singleListings: Listing[] };

/** Equal for exactly equal coordinates only. Everything without a place is at "0,0". */
export function getLocationKey({ location }: Located): string {
  return `${location?.coordinates?.latitude || 0},${location?.coordinates?.longitude || 0}`;
}

const groupListingsByLocationCoordinates = <Listing extends Located>(listings: readonly Listing[]) =>
  groupBy(listings, getLocationKey);

export function clusterListings<Listing extends Located>(
  listings?: readonly Listing[] | null,
): ListingClusters<Listing> {
  const groups = [...groupListingsByLocationCoordinates(listings ?? []).values()];
  return {
    clusteredListings: groups.filter((group) => group.length > 1),
    singleListings: groups.filter((group) => group.length === 1).flat(),
  };
}

export function getClusterIconName(selected: boolean, visited: boolean): IconName {
  if (selected) return 'clusterPinSelected';
  return visited ? 'clusterPinVisited' : 'clusterPin';
}
