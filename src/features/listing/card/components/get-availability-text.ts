import { parseISO } from 'date-fns/parseISO';

import { DATE_FORMAT, formatDate } from '@/utils/format-date';

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** Reads "3rd Mar 2027". The general reader of the date library is too heavy for one pattern. */
function parseFormattedDate(text: string): Date | undefined {
  const match = /^(\d{1,2})(?:st|nd|rd|th)? ([a-z]{3}) (\d{4})$/.exec(text.toLowerCase());
  if (!match) return undefined;
  const [, day, name = '', year] = match;
  const month = MONTHS.indexOf(name);
  const date = new Date(Number(year), month, Number(day));
  // "31st Apr" is read as a day in May.
  return date.getMonth() === month ? date : undefined;
}

export type AvailabilityDate = { isoDate?: string | null; formattedDate?: string | null };

export function getAvailabilityText({ isoDate, formattedDate }: AvailabilityDate): string | undefined {
  if (!isoDate && !formattedDate) return undefined;

  const date = isoDate ? parseISO(isoDate) : parseFormattedDate(formattedDate ?? '');
  return date && date.getTime() > Date.now()
    ? `Available from ${formatDate(date, DATE_FORMAT.DAY_MONTH_YEAR)}`
    : 'Available immediately';
}
