import { distanceKm, type Coordinates } from '../../world/geometry';
import { isAdvertised, LISTINGS, type Listing } from '../../world/listings';
import { knownHomes, type KnownHome } from '../../world/sold-homes';

const NEARBY_KM = 5;

export const positionOf = (home: KnownHome) => home.coordinates ?? home.street.centre;

function nearestFirst<Item extends { coordinates: Coordinates | null }>(
  items: readonly Item[],
  home: KnownHome,
) {
  return items
    .map((item) => ({
      item,
      km: item.coordinates ? distanceKm(item.coordinates, positionOf(home)) : Infinity,
    }))
    .filter(({ km }) => km <= NEARBY_KM)
    .sort((a, b) => a.km - b.km)
    .map(({ item }) => item);
}

/** Other homes with a price on the market nearby, nearest first, that have about as many bedrooms. */
export function listingsLike(home: KnownHome, section: Listing['section'], bedroomTolerance = 1): Listing[] {
  const alike = LISTINGS.filter(
    (listing) =>
      listing !== home.listing &&
      listing.section === section &&
      listing.priceQualifier !== 'poa' &&
      isAdvertised(listing) &&
      Math.abs(listing.bedrooms - home.bedrooms) <= bedroomTolerance,
  );
  return nearestFirst(alike, home);
}

/** Other homes of the same type nearby, nearest first, last sold after `since`. */
export function soldHomesLike(home: KnownHome, since = new Date(0)): KnownHome[] {
  const alike = knownHomes().filter(
    ({ uprn, type, sales: [lastSale] }) =>
      uprn !== home.uprn && type === home.type && lastSale && lastSale.date > since,
  );
  return nearestFirst(alike, home);
}
