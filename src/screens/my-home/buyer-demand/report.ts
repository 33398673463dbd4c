import { endOfMonth } from 'date-fns/endOfMonth';

import type { InsightBandFragment } from '@/graphql';
import { formatPercentageChange } from '@/utils/format';
import { countDaysSince, tryParseDate } from '@/utils/format-date';

import type { ChartNode } from './graph';

export const METRICS = {
  searches: {
    label: 'Searches',
    list: 'impressions',
    opening: 'In the last month, your home would appear in ',
    unit: 'searches',
  },
  saves: {
    label: 'Saves',
    list: 'saves',
    opening: 'In the last month, your home could have been saved ',
    unit: 'times',
  },
} as const;

/** The API thins the longer periods out, so each has lists of its own. */
export const PERIODS = {
  '6months': { label: '6 months', group: 'monthly' },
  '1year': { label: '1 year', group: 'twoMonthly' },
  '3years': { label: '3 years', group: 'sixMonthly' },
} as const;

export type Metric = keyof typeof METRICS;
export type Period = keyof typeof PERIODS;
export type ChartData = ReturnType<typeof readBand>['chartData'];
export type LastMonth = { count: number | undefined; change: number | null | undefined };

type Stats = Extract<InsightBandFragment['dataV2'], { __typename: 'BucketStatsV2' }>;

/** A figure that has failed is undefined. The report would tell it as 0, as "not changed", or as a month without data. */
function hasFailedFigure(stats: Stats): boolean {
  const changes = [stats.impressionsMonthlyPercentageChange, stats.savesMonthlyPercentageChange];
  const lists = [
    ...[stats.impressionsMonthly, stats.impressionsTwoMonthly, stats.impressionsSixMonthly],
    ...[stats.savesMonthly, stats.savesTwoMonthly, stats.savesSixMonthly],
  ];
  const similarHomes = lists.flatMap((list) => list ?? []).map((node) => node.similarListingsCount);
  return [...changes, ...lists, ...similarHomes].some((figure) => figure === undefined);
}

const NO_NODES: readonly ChartNode[] = [];

const toGroup = (impressions?: readonly ChartNode[] | null, saves?: readonly ChartNode[] | null) => ({
  impressions: impressions ?? NO_NODES,
  saves: saves ?? NO_NODES,
});

/** A month's figures are complete once it has ended. */
function countDaysSinceMonthEnded(date: string | null | undefined, now: Date): number {
  const month = tryParseDate(date);
  return month ? countDaysSince(endOfMonth(month), now) : 0;
}

export function readBand(band: InsightBandFragment | null | undefined, now = new Date()) {
  const data = band?.dataV2;
  const stats = data?.__typename === 'BucketStatsV2' ? data : undefined;
  const latest = stats?.impressionsMonthly?.at(-1);
  const lastMonth: Record<Metric, LastMonth> = {
    searches: { count: latest?.count, change: stats?.impressionsMonthlyPercentageChange },
    saves: { count: stats?.savesMonthly?.at(-1)?.count, change: stats?.savesMonthlyPercentageChange },
  };

  return {
    /** The API says that it cannot work this band out. An absent band only lacks its figures. */
    isUnavailable: Boolean(data) && !stats,
    hasFailed: stats !== undefined && hasFailedFigure(stats),
    lastMonth,
    lastUpdatedDays: countDaysSinceMonthEnded(latest?.date, now),
    nearbyListings: stats?.nearbyListings ?? [],
    chartData: {
      monthly: toGroup(stats?.impressionsMonthly, stats?.savesMonthly),
      twoMonthly: toGroup(stats?.impressionsTwoMonthly, stats?.savesTwoMonthly),
      sixMonthly: toGroup(stats?.impressionsSixMonthly, stats?.savesSixMonthly),
    },
  };
}

export function formatDaysAgo(days: number): string {
  if (days === 0) return 'today';
  return days === 1 ? '1 day ago' : `${days} days ago`;
}

export function formatChange(change: LastMonth['change']): string {
  if (!change) return 'not changed';
  return `${change > 0 ? 'up' : 'down'} ${formatPercentageChange(change)}`;
}
