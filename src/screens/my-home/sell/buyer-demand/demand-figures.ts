import type { IconName } from '@/design-system/icon';
import type { BuyerDemandDataQuery } from '@/graphql';
import { formatPercentageChange } from '@/utils/format';
import { tryFormatDate } from '@/utils/format-date';

import { BANDS, getPriceBands, hasAnyBand, type BandKey } from '../../price-bands';

type DemandData = NonNullable<BuyerDemandDataQuery['property']>['buyerDemandData'] | undefined;

export type ChangeLine = { icon?: IconName; value: string; since: string; ariaLabel: string };
export type DemandFigures = ReturnType<typeof getDemandFigures>;

export const formatMonthLabel = (date: string | null | undefined) => tryFormatDate(date, "MMM ''yy") ?? '';

export function formatChangeText(change: number, month: string, kind: 'percentage' | 'homes'): ChangeLine {
  const since = `since ${month}`;
  if (change === 0) return { value: 'No change', since, ariaLabel: `No change ${since}` };

  const size = Math.abs(change);
  const value =
    kind === 'percentage' ? formatPercentageChange(change) : `${size} ${size === 1 ? 'home' : 'homes'}`;
  return change > 0
    ? { icon: 'arrowUpMedium', value, since, ariaLabel: `${value} up ${since}` }
    : { icon: 'arrowDownMedium', value, since, ariaLabel: `${value} down ${since}` };
}

/** Null counts as none, and what has failed stays unknown. */
const toCount = (figure: number | null | undefined) => (figure === null ? 0 : figure);

export function getDemandFigures(data: DemandData, selected: BandKey) {
  const band = data?.insights?.[selected];
  const stats = band?.dataV2?.__typename === 'BucketStatsV2' ? band.dataV2 : undefined;
  // Not `?.`, which would turn null, for none, into undefined, for failed.
  const months = stats ? stats.impressionsMonthly : null;
  const latest = months && (months.at(-1) ?? null);
  const month = formatMonthLabel(latest?.date);
  const describe = (change: number | null | undefined, kind: 'percentage' | 'homes') =>
    month && change != null ? formatChangeText(change, month, kind) : undefined;

  return {
    isMissingBuyerDemandData: !hasAnyBand(data?.insights),
    priceBands: getPriceBands(data?.insights),
    priceRangeLabel: band?.priceRangeLabel ?? '',
    liveListingDetails: data?.[BANDS[selected].listings],
    past30DayImpressionsPerListings: toCount(stats ? stats.past30DayImpressionsPerListings : null),
    similarProperties: toCount(latest && latest.similarListingsCount),
    searchesChangeResult: describe(stats?.impressionsMonthlyPercentageChange, 'percentage'),
    homesChangeResult: describe(stats?.similarListingsMonthlyChange, 'homes'),
  };
}
