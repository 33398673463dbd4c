import { reductionOf, type Listing } from '../../world/listings';

/** The lowest rank comes first. */
const RANKS = new Map<string, (listing: Listing) => number>([
  ['newest_listings', ({ publishedAt }) => -publishedAt.getTime()],
  ['highest_price', ({ price }) => -price],
  ['lowest_price', ({ price }) => price],
  ['most_reduced', (listing) => -(reductionOf(listing)?.percent ?? 0)],
  ['largest_size', ({ sizeSqft }) => -(sizeSqft ?? 0)],
  ['smallest_size', ({ sizeSqft }) => sizeSqft ?? Number.MAX_SAFE_INTEGER],
]);

/** Any other order is one of the recommended ones. Ties go by appeal too, so that pages never overlap. */
export function sortListings(listings: Listing[], order: string): Listing[] {
  const rank = RANKS.get(order) ?? (() => 0);
  return listings.toSorted((a, b) => rank(a) - rank(b) || b.appeal - a.appeal);
}
