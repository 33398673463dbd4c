import type { SearchFilters } from './types';

/** What is no number, as in a broken link, sets no bound. */
const toMonthlyRent = (weekly: string) => String(Math.round((Number(weekly) * 52) / 12) || 0);

/** Saved searches and links may name weekly rents; the results and the filters know monthly ones only. */
export function toMonthlyRents<Filters extends SearchFilters>(filters: Filters): Filters {
  const { priceFrequency, priceMin, priceMax } = filters;
  if (priceFrequency !== 'per_week') return filters;

  return {
    ...filters,
    priceFrequency: 'per_month',
    ...(priceMin && { priceMin: toMonthlyRent(priceMin) }),
    ...(priceMax && { priceMax: toMonthlyRent(priceMax) }),
  };
}
