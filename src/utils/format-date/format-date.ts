import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

export const DATE_FORMAT = {
  DEFAULT: 'dd MMM yy',
  MONTH_YEAR: 'MMM yyyy',
  LONG_MONTH_YEAR: 'MMMM yyyy',
  DAY_SHORT_MONTH: 'd MMM',
  DAY_MONTH_YEAR: 'do MMM yyyy',
  DAY_LONG_MONTH_YEAR: 'dd MMMM yyyy',
  YEAR_MONTH_DAY_DASHED: 'yyyy-MM-dd',
} as const;

/** Formats in the device's time zone. A text is read as ISO 8601; an invalid date throws. */
export function formatDate(date: string | number | Date, pattern?: string): string {
  return format(typeof date === 'string' ? parseISO(date) : date, pattern || DATE_FORMAT.DEFAULT);
}

/** For the API's dates, which may be missing or unreadable. */
export function tryParseDate(text: string | null | undefined): Date | undefined {
  const date = parseISO(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** Nothing for a date that is missing or unreadable. */
export function tryFormatDate(text: string | null | undefined, pattern?: string): string | undefined {
  const date = tryParseDate(text);
  return date && formatDate(date, pattern);
}

/** Whole days by the local clock, also over a change to or from summer time. 0 for a date to come. */
export function countDaysSince(date: Date, now = new Date()): number {
  return Math.max(0, differenceInDays(now, date));
}
