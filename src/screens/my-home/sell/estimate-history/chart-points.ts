import { isSameMonth } from 'date-fns/isSameMonth';

import { tryParseDate } from '@/utils/format-date';
import { logger } from '@/utils/logger';

const TICK_COUNT = 5;
const LOWER_STEP = 100_000;
const UPPER_STEP = 50_000;

/** A field that has failed is missing. */
export type Estimate = { builtAt?: string | null; currentPrice?: number | null };
type ChartPoint = { date: Date; price: number };

/** The first days of the months to plot, oldest first, counted back from the newest estimate's. */
function createTickLabels(numberOfMonths: number, count: number, finalDate: Date): Date[] {
  const step = Math.max(1, Math.floor(numberOfMonths / (count - 1)));
  const oldest = numberOfMonths - 1;
  const monthsBack = Array.from({ length: Math.floor(oldest / step) + 1 }, (_, index) => index * step);
  if (monthsBack.length < count && !monthsBack.includes(oldest)) monthsBack.push(oldest);

  return monthsBack
    .toReversed()
    .map((back) => new Date(finalDate.getFullYear(), finalDate.getMonth() - back));
}

/** The estimates, oldest first, that fall in a month to plot. None if the newest has no date to count from. */
export function createDataPoints(estimates: readonly Estimate[], numberOfMonths: number): ChartPoint[] {
  const finalDate = tryParseDate(estimates.at(-1)?.builtAt);
  if (!finalDate) {
    logger.error('Final tick label is required');
    return [];
  }

  const ticks = createTickLabels(numberOfMonths, TICK_COUNT, finalDate);
  const points: ChartPoint[] = [];
  for (const { builtAt, currentPrice: price } of estimates) {
    const date = tryParseDate(builtAt);
    if (!date || price == null) continue;
    if (ticks.some((tick) => isSameMonth(tick, date))) points.push({ date, price });
  }
  return points;
}

export function createMinDomain(prices: readonly number[]): number {
  return Math.floor((Math.min(...prices) * 9) / 10 / LOWER_STEP) * LOWER_STEP;
}

/** In whole numbers: times 1.1, a price can land just above a step and go one too far. */
export function createMaxDomain(prices: readonly number[]): number {
  return Math.ceil((Math.max(...prices) * 11) / 10 / UPPER_STEP) * UPPER_STEP;
}
