/*
 * Merges a listing's own prices with the history fetched for its property and draws them as a
 * timeline.
 */
import { skipToken } from '@apollo/client/react';

import { GET_PROPERTY_HISTORY } from '@/graphql';
import { useQuery } from '@/services/network';

import type { ListingDetails } from '../../listing-details';
import { ListingTimeline } from './listing-timeline';
import { getTimelineItems } from './timeline-items';

type Props = { listing: Pick<ListingDetails, 'location' | 'priceHistory'> };

export function ListingTimelineContainer({ listing }: Props) {
  const timeline = useListingTimeline(listing);
  return timeline && <ListingTimeline items={timeline.items} />;
}

/** Where the property's history cannot be had, the listing's own prices are the timeline. */
function useListingTimeline({ location, priceHistory }: Props['listing']) {
  const uprn = location?.uprn;
  // A listing without a `uprn` sends no query and relies on `priceHistory` alone.
  const { data, loading } = useQuery(GET_PROPERTY_HISTORY, uprn ? { variables: { uprn } } : skipToken);
  // An empty list keeps the titled section in place while loading; null, below, removes it.
  if (loading) return { items: [] };

  const items = getTimelineItems(priceHistory, data?.property?.history);
  return items.length > 0 ? { items } : null;
}
