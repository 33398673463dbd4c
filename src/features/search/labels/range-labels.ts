/*
 * Words the lower and upper bounds of a search as short texts for bedrooms, bathrooms and prices.
 * Rooms share one builder for the cases of open and closed bounds, and the bedroom label settles
 * the pure Studio cases before it gets there. Prices are formatted first, so that a zero drops out
 * before the cases are told apart.
 */
import { SEARCH_TYPE } from '@/config';
import { STUDIO } from '@/state/search-filters';
import { formatPrice } from '@/utils/format';

/** A missing or empty bound is no bound. */
type Bound = string | null | undefined;

function getRoomsLabel(min: Bound, max: Bound, room: string): string {
  const count = (rooms: string) => `${rooms} ${room}${rooms === '1' ? '' : 's'}`;
  if (!max) return min ? `At least ${count(min)}` : `Any ${room}s`;
  if (!min) return `At most ${count(max)}`;
  return min === max ? count(max) : `${min} - ${count(max)}`;
}

export function getBedroomsLabel(min: Bound, max: Bound): string {
  if (min === STUDIO && max === STUDIO) return 'Studio';
  if (min === STUDIO && !max) return 'At least a studio';
  if (max === STUDIO && !min) return 'At most a studio';
  // Matters for a mixed range: "0" to "2" gives "studio - 2 beds".
  const name = (bound: Bound) => (bound === STUDIO ? 'studio' : bound);
  return getRoomsLabel(name(min), name(max), 'bed');
}

export function getBathroomsLabel(min: Bound, max: Bound): string {
  return getRoomsLabel(min, max, 'bath');
}

/** Empty for no bound, which "0" is among prices too. */
function formatBound(price: Bound): string {
  return Number(price) ? formatPrice(Number(price)) : '';
}

export function getPriceRange(
  min: Bound,
  max: Bound,
  section: string | undefined,
  priceFrequency?: string,
): string {
  const from = formatBound(min);
  const to = formatBound(max);
  if (!from && !to) return 'Any price';

  // A rental without a frequency reads as monthly, like one with any value but "per_week".
  const period = priceFrequency === 'per_week' ? ' pw' : ' pcm';
  const suffix = section === SEARCH_TYPE.TO_RENT ? period : '';
  if (!to) return `At least ${from}${suffix}`;
  if (!from) return `Up to ${to}${suffix}`;
  return `${from} - ${to}${suffix}`;
}
