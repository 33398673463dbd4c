import { differenceInMonths } from 'date-fns/differenceInMonths';
import { parseISO } from 'date-fns/parseISO';

import { countDaysSince, tryParseDate } from '@/utils/format-date';

/** The feed takes a date without a time for midnight UTC. NaN for what is no ISO date. */
function toInstant(text: string | null | undefined): number {
  return text && tryParseDate(text) ? Date.parse(text) : NaN;
}

/** Leaves out items without a readable date. Equal instants keep their order. */
export function newestFirst<Item>(
  items: readonly Item[],
  getDate: (item: Item) => string | null | undefined,
): Item[] {
  return items
    .map((item) => ({ item, instant: toInstant(getDate(item)) }))
    .filter(({ instant }) => !Number.isNaN(instant))
    .sort((a, b) => b.instant - a.instant)
    .map(({ item }) => item);
}

const ago = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'} ago`;

/** Some cards are dated later in the running month, which reads "Today". */
export function formatRelativeDate(text: string, now = new Date()): string {
  const date = parseISO(text);
  const days = countDaysSince(date, now);
  if (days < 1) return 'Today';
  if (days < 7) return ago(days, 'day');

  const months = days < 30 ? 0 : differenceInMonths(now, date);
  return months < 1 ? ago(Math.floor(days / 7), 'week') : ago(months, 'month');
}
