import type { BuyerDemandDataQuery } from '@/graphql';
import { formatPercentageChange } from '@/utils/format';

import { newestFirst } from './dates';
import type { DemandPoint, NewsfeedCardModel } from './types';

// Both cards tell of the same month. Different days of it keep them apart in the feed.
const BUYER_DEMAND_DAY = 3;
const MARKET_ACTIVITY_DAY = 9;

/** The figures of the home's own price band, with the latest month first. */
function readDemand(answer: BuyerDemandDataQuery | undefined) {
  const data = answer?.property?.buyerDemandData?.insights?.currentPrice?.dataV2;
  const stats = data?.__typename === 'BucketStatsV2' ? data : undefined;
  const nodes = stats?.impressionsMonthly ?? [];
  const points = nodes.map(({ count, date, similarListingsCount }): DemandPoint => ({
    count,
    date: date ?? '',
    similarListingsCount: similarListingsCount ?? 0,
  }));
  // A figure that has failed is undefined. Rather than tell it as 0, the feed goes without these cards.
  const similarHomes = nodes.map((node) => node.similarListingsCount);
  const hasFailed = [stats?.impressionsMonthlyPercentageChange, ...similarHomes].includes(undefined);
  return { stats, months: hasFailed ? [] : newestFirst(points, ({ date }) => date) };
}

/** In per cent. */
function getSimilarHomesChange({ stats, months: [latest, previous] }: ReturnType<typeof readDemand>): number {
  const reported = stats?.similarListingsMonthlyChange;
  if (!latest || !previous) return reported ?? 0;
  const difference = latest.similarListingsCount - previous.similarListingsCount;
  // The API may report per cent or a number of homes. A figure that equals the difference in homes is converted.
  if (reported != null && reported !== difference) return reported;
  return previous.similarListingsCount ? (difference / previous.similarListingsCount) * 100 : 0;
}

function onDayOfMonth({ date }: DemandPoint, day: number): string {
  const month = new Date(date);
  return new Date(Date.UTC(month.getUTCFullYear(), month.getUTCMonth(), day)).toISOString();
}

export function buildBuyerDemandCard(
  answer: BuyerDemandDataQuery | undefined,
): NewsfeedCardModel<'buyer_demand'> | undefined {
  const { stats, months } = readDemand(answer);
  const [latest] = months;
  if (!latest) return undefined;

  return {
    type: 'buyer_demand',
    publishDate: onDayOfMonth(latest, BUYER_DEMAND_DAY),
    searchCount: latest.count,
    searchPercentageChange: stats?.impressionsMonthlyPercentageChange ?? 0,
    similarHomesCount: latest.similarListingsCount,
    similarHomesPercentageChange: getSimilarHomesChange({ stats, months }),
    monthlyImpressions: months.toReversed(),
  };
}

export function buildMarketActivityCard(
  answer: BuyerDemandDataQuery | undefined,
): NewsfeedCardModel<'market_activity'> | undefined {
  const { stats, months } = readDemand(answer);
  const [latest, previous] = months;
  if (!latest || !previous?.similarListingsCount) return undefined;

  const count = latest.similarListingsCount;
  const rounded = Math.round(getSimilarHomesChange({ stats, months }) * 10) / 10;
  if (rounded === 0) return undefined;

  const isIncrease = rounded > 0;
  const percentage = formatPercentageChange(rounded);
  return {
    type: 'market_activity',
    publishDate: onDayOfMonth(latest, MARKET_ACTIVITY_DAY),
    title: `${count} comparable home${count === 1 ? '' : 's'} have come to market in the last month`,
    bodyText: `That's a ${percentage} ${isIncrease ? 'increase' : 'decrease'} compared to last month.`,
    percentage,
    isIncrease,
  };
}
