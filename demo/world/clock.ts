const HOUR_MS = 60 * 60 * 1000;
export const DAY_MS = 24 * HOUR_MS;

/** The moment the world was made. Its dates count from here, so they hold still while the server runs. */
export const NOW = new Date();

export const hoursAgo = (hours: number) => new Date(NOW.getTime() - hours * HOUR_MS);
export const daysAgo = (days: number) => hoursAgo(days * 24);
export const daysAhead = (days: number) => daysAgo(-days);
export const yearsAgo = (years: number) => monthsAgo(Math.round(years * 12));

export function monthsAgo(months: number): Date {
  const date = new Date(NOW);
  // Every month has a 28th; a 31st would spill into the next month.
  date.setUTCDate(Math.min(date.getUTCDate(), 28));
  date.setUTCMonth(date.getUTCMonth() - months);
  return date;
}

/** "2026-03-09" */
export const isoDate = (date: Date) => date.toISOString().slice(0, 10);
