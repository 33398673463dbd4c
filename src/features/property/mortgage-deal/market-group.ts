import { parseISO } from 'date-fns/parseISO';

import type { EquityRecord } from '@/features/property/vocabulary';
import { DATE_FORMAT, formatDate, tryParseDate } from '@/utils/format-date';

export type MarketGroup = {
  marketStatus: `in_market_group_${1 | 2 | 3 | 4 | 5}` | 'out_of_market';
  profileStatus:
    | `month_${number}`
    | 'current_month'
    | 'expired'
    | 'no_information'
    | 'no_mortgage'
    | 'outside_expiry_range'
    | 'outside_expired_range';
  endDateInformation?: { monthsTillEndDate?: number; fullMonthAndYear: string };
};

type Deal = Partial<Pick<EquityRecord, 'mortgageEndDate' | 'mortgageEndDateLastUpdated'>>;

// An owner is in the market for a remortgage for this many calendar months around the deal's end.
const MONTHS_BEFORE_THE_END = 5;
const MONTHS_AFTER_THE_END = 3;

/** Counts calendar months in local time; days play no part. Negative once the month has passed. */
function getMonthsTillExpiryDateFromToday(date: Date, today: Date): number {
  return (date.getFullYear() - today.getFullYear()) * 12 + date.getMonth() - today.getMonth();
}

function outOfMarket(profileStatus: MarketGroup['profileStatus']): MarketGroup {
  return { marketStatus: 'out_of_market', profileStatus };
}

/** An end date that cannot be read counts as none. */
export function getOwnedTrackedPropertyMarketGroup(
  { equity }: { equity?: Deal | null },
  today = new Date(),
): MarketGroup {
  if (!equity) return outOfMarket('no_information');
  const endDate = tryParseDate(equity.mortgageEndDate);
  if (!endDate) return outOfMarket('no_mortgage');

  const months = getMonthsTillExpiryDateFromToday(endDate, today);
  if (months > MONTHS_BEFORE_THE_END) return outOfMarket('outside_expiry_range');
  if (months < -MONTHS_AFTER_THE_END) return outOfMarket('outside_expired_range');

  const fullMonthAndYear = formatDate(endDate, DATE_FORMAT.LONG_MONTH_YEAR);
  if (months > 0) {
    return {
      marketStatus: months >= 3 ? 'in_market_group_1' : 'in_market_group_2',
      profileStatus: `month_${months}`,
      endDateInformation: { monthsTillEndDate: months, fullMonthAndYear },
    };
  }

  const endDateInformation = { fullMonthAndYear };
  if (months === 0) {
    return { marketStatus: 'in_market_group_3', profileStatus: 'current_month', endDateInformation };
  }

  // An end date saved after it had passed only stands for "my deal has already ended".
  const { mortgageEndDateLastUpdated: savedAt } = equity;
  return savedAt == null || parseISO(savedAt) <= endDate
    ? { marketStatus: 'in_market_group_4', profileStatus: 'expired', endDateInformation }
    : { marketStatus: 'in_market_group_5', profileStatus: 'expired' };
}
