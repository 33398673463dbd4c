import { skipToken } from '@apollo/client/react';
import { useMemo } from 'react';

import type { MyHomeProperty } from '@/features/property/vocabulary';
import {
  BUYER_DEMAND_DATA_QUERY,
  MY_HOME_HISTORY_QUERY,
  MY_HOME_RECENTLY_SOLD_LISTINGS_QUERY,
  NEWSFEED_INSIGHTS_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
} from '@/graphql';
import { useQuery } from '@/services/network';

import { buildFeed } from './model/build-feed';
import type { NewsfeedCardModel } from './model/types';
import { useNewsfeedListings } from './use-newsfeed-listings';

const MIN_FEED_CARDS = 3;

export type Newsfeed = {
  cards: NewsfeedCardModel[];
  loading: boolean;
  /** A source other than the listing searches has failed. */
  error: boolean;
  shouldShowFeed: boolean;
};

/** Without a property it sends nothing, and counts as loading. */
export function useNewsfeedCards({ property }: { property: MyHomeProperty | undefined }): Newsfeed {
  const outcode = property?.address?.outcode;
  const ofHome = property && { variables: { uprn: property.uprn } };

  const area = useQuery(NEWSFEED_INSIGHTS_QUERY, outcode ? { variables: { outcode } } : skipToken);
  const demand = useQuery(BUYER_DEMAND_DATA_QUERY, ofHome ?? skipToken);
  const sold = useQuery(MY_HOME_RECENTLY_SOLD_LISTINGS_QUERY, ofHome ?? skipToken);
  const history = useQuery(MY_HOME_HISTORY_QUERY, ofHome ?? skipToken);
  const personalised = useQuery(PERSONALISED_ESTIMATE_QUERY, ofHome ?? skipToken);
  const { listings: newListings, loading: isSearching } = useNewsfeedListings(property);

  const cards = useMemo(
    () =>
      property
        ? buildFeed(property, {
            insights: area.data,
            newListings,
            demand: demand.data,
            sold: sold.data,
            history: history.data,
            personalised: personalised.data,
          })
        : [],
    [property, area.data, newListings, demand.data, sold.data, history.data, personalised.data],
  );

  const sources = [area, demand, sold, history, personalised];
  const loading = !property || isSearching || sources.some((source) => source.loading);
  const error = sources.some((source) => source.error);
  return { cards, loading, error, shouldShowFeed: !loading && !error && cards.length >= MIN_FEED_CARDS };
}
