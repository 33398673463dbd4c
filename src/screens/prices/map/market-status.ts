import { differenceInYears } from 'date-fns/differenceInYears';

import { DATE_FORMAT, tryFormatDate, tryParseDate } from '@/utils/format-date';

/** A field that has failed is missing. */
export type Sale = { date?: string | null; price?: number | null };

/** Null where there is none, and undefined where it can't be loaded. */
export type LastSale = Sale | null | undefined;

export type MarketStatus = 'live' | 'sold' | 'offMarket' | 'noHistory';

/** In complete years: a sale is recent until its fourth anniversary. */
const DATE_DIFFERENCE_THRESHOLD = 3;

export function getIsRecentlySoldStatus(sale: LastSale): boolean {
  const date = tryParseDate(sale?.date);
  return date !== undefined && differenceInYears(new Date(), date) <= DATE_DIFFERENCE_THRESHOLD;
}

export function getMarketStatus(isLive: boolean, sale: LastSale): MarketStatus {
  if (isLive) return 'live';
  if (!sale) return 'noHistory';
  return getIsRecentlySoldStatus(sale) ? 'sold' : 'offMarket';
}

/** Stands above the price. */
export function getMarketStatusText(isLive: boolean, sale: LastSale): string {
  if (isLive) return 'Currently for sale';
  if (sale === undefined) return 'Can’t load last sale';
  if (sale && sale.date === undefined) return 'Last sold';
  const date = tryFormatDate(sale?.date, DATE_FORMAT.MONTH_YEAR);
  if (!date) return 'No sold data';
  return getIsRecentlySoldStatus(sale) ? `Sold ${date} for` : `Last sold ${date}`;
}

function roundTo(value: number, decimals: number): number {
  return Math.round((value + Number.EPSILON) * 10 ** decimals) / 10 ** decimals;
}

/** What fits on a pin: "£450k", "£1.25m". Nothing for a price that isn't known. */
export function buildShortPriceTitle(price: number | null | undefined): string | undefined {
  if (!price) return undefined;
  const millions = price / 1_000_000;
  const thousands = price / 1000;
  if (millions >= 10) return `£${roundTo(millions, 1)}m`;
  if (millions >= 1) return `£${roundTo(Math.round((millions + Number.EPSILON) / 0.05) * 0.05, 2)}m`;
  if (thousands >= 100) return `£${roundTo(thousands, 0)}k`;
  if (thousands >= 10) return `£${roundTo(thousands, 2)}k`;
  return `£${thousands >= 1 ? price : roundTo(price, 0)}`;
}
