import { RENT_LADDER } from './range-tables';
import type { SearchFilters } from './types';

const NO_BOUND = 0;

const perMonth = (weekly: string) => (Number(weekly) * 52) / 12;

/**
 * Saved searches and links may name weekly rents; the results and the filters know monthly ones only.
 * The range widens to steps that the filters offer, so that no home drops out of it.
 */
export function toMonthlyRents<Filters extends SearchFilters>(filters: Filters): Filters {
  const { priceFrequency, priceMin, priceMax } = filters;
  if (priceFrequency !== 'per_week') return filters;

  const down = (rent: number) => RENT_LADDER.findLast((step) => step <= rent);
  const up = (rent: number) => (rent > 0 ? RENT_LADDER.find((step) => step >= rent) : undefined);
  return {
    ...filters,
    priceFrequency: 'per_month',
    ...(priceMin && { priceMin: String(down(perMonth(priceMin)) ?? NO_BOUND) }),
    ...(priceMax && { priceMax: String(up(perMonth(priceMax)) ?? NO_BOUND) }),
  };
}
