export type DateEntry = { label: string; value: string };

/** The values of the chosen entries. */
type DealEndDateSelection = { month: string; year: string };

export const NO_SELECTION: DealEndDateSelection = { month: 'Month', year: 'Year' };

const YEARS_OFFERED = 10;
const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);

const toEntry = (text: string): DateEntry => ({ label: text, value: text });

export const monthPickerData: readonly DateEntry[] = [
  toEntry(NO_SELECTION.month),
  ...MONTHS.map((label, index) => ({ label, value: String(index + 1).padStart(2, '0') })),
];

export function getYearPickerData(): readonly DateEntry[] {
  const thisYear = new Date().getFullYear();
  const years = Array.from({ length: YEARS_OFFERED }, (_, index) => String(thisYear + index));
  return [NO_SELECTION.year, ...years].map(toEntry);
}

/** The first of the chosen month at 00:00 UTC; none until both parts are chosen. */
export function getChosenMonth({ month, year }: DealEndDateSelection): Date | undefined {
  if (month === NO_SELECTION.month || year === NO_SELECTION.year) return undefined;
  return new Date(Date.UTC(Number(year), Number(month) - 1));
}

/** Whether a chosen month lies before the one that the user's calendar shows. */
function isDateExpired(month: Date): boolean {
  const today = new Date();
  return month.getTime() < Date.UTC(today.getFullYear(), today.getMonth());
}

/**
 * For a date at 00:00 UTC: the last day of the month before, or with a `monthOffset` of 1 that of the date's own month.
 * The time of day is the local time at 00:00 UTC, as in all stored records: 00:00 or 01:00 in the UK. In time zones
 * behind UTC that would be the evening before, so there it is 00:00.
 */
function getEndOfMonth(date: Date, monthOffset = 0): Date {
  const minutes = Math.max(-date.getTimezoneOffset(), 0);
  return new Date(date.getUTCFullYear(), date.getUTCMonth() + monthOffset, 0, 0, minutes);
}

/** The date to store for a deal. One that is over is stored as having ended last month, whenever it really did. */
export function getMortgageEndDate(end: Date | 'ended'): string {
  if (end !== 'ended' && !isDateExpired(end)) return getEndOfMonth(end, 1).toISOString();

  const now = new Date();
  const today = new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
  return getEndOfMonth(today).toISOString();
}
