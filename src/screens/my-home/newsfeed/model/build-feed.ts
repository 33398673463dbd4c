/*
 * Assembles the home's newsfeed from query answers that may each still be undefined. Card builders
 * return undefined, or an empty list, when their data does not suffice, and `compact` drops those
 * gaps before sorting. What remains is ordered by `publishDate`, so a builder decides its card's
 * place only through the date it sets.
 */
import type { MyHomeProperty } from '@/features/property/vocabulary';
import type {
  BuyerDemandDataQuery,
  MyHomeHistoryQuery,
  MyHomeRecentlySoldListingsQuery,
  NewsfeedInsightsQuery,
  PersonalisedEstimateQuery,
} from '@/graphql';
import { compact } from '@/utils/list';

import { joinPriceBands } from '../../nearby-listings';
import { getHomeKind } from '../../property-type';
import { newestFirst } from './dates';
import { buildBuyerDemandCard, buildMarketActivityCard } from './demand';
import { buildMarketReportCard } from './market-report';
import { buildMortgageExpiryCard, buildValuationChangeCard } from './own-home';
import { buildRecentlySoldCards } from './recently-sold';
import type { NewsfeedCardModel } from './types';

export type FeedSources = {
  insights?: NewsfeedInsightsQuery;
  demand?: BuyerDemandDataQuery;
  sold?: MyHomeRecentlySoldListingsQuery;
  history?: MyHomeHistoryQuery;
  personalised?: PersonalisedEstimateQuery;
  /**
   * Unlike the raw answers above, these arrive as finished cards and are required: an empty array
   * stands for none found.
   */
  newListings: readonly NewsfeedCardModel<'new_listing'>[];
};

/** Newest first. Cards of the same instant stand in the order in which they are listed here. */
export function buildFeed(home: MyHomeProperty, sources: FeedSources): NewsfeedCardModel[] {
  const cards = compact<NewsfeedCardModel>([
    buildMortgageExpiryCard(home),
    buildMarketReportCard(sources.insights),
    ...sources.newListings,
    buildBuyerDemandCard(sources.demand),
    buildMarketActivityCard(sources.demand),
    buildValuationChangeCard(sources.history, sources.personalised),
    ...buildRecentlySoldCards(joinPriceBands(sources.sold?.property?.buyerDemandData), getHomeKind(home)),
  ]);
  // A card whose date cannot be read disappears here, even though its builder returned it.
  return newestFirst(cards, ({ publishDate }) => publishDate);
}
