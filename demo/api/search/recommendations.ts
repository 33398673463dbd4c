import type { Account } from '../../world/accounts';
import { findListing, isAdvertised, similarListings, type Listing } from '../../world/listings';

const RECOMMENDATIONS = 6;

/** Homes like the one saved last. That one is among them: the app has to keep it from showing twice. */
export function recommendTo({ favourites, hiddenListingIds }: Account): Listing[] {
  const saved = [...favourites]
    .sort(([, a], [, b]) => b.getTime() - a.getTime())
    .flatMap(([id]) => findListing(id) ?? [])
    .find((listing) => isAdvertised(listing) && listing.status === 'available');
  if (!saved) return [];

  const others = similarListings({ ...saved, coordinates: saved.street.centre }, Infinity).filter(
    ({ id }) => !favourites.has(String(id)) && !hiddenListingIds.has(String(id)),
  );
  return [...others.slice(0, RECOMMENDATIONS - 1), saved];
}
