/*
 * Ranks advertised homes by how little they differ from a given one in distance, bedrooms and
 * price.
 */
import { distanceKm, type Coordinates } from '../geometry';
import type { Listing, Section } from './listing';
import { isAdvertised, LISTINGS } from './listings';

interface Likeness {
  uprn: string | null;
  section: Section;
  coordinates: Coordinates;
  bedrooms: number;
  price: number;
}

/**
 * Measured to the centre of the listing's street, so listings without coordinates can take part.
 */
const FURTHEST_KM = 15;

/** Available homes nearby, the most alike first. The home itself is left out. */
export function similarListings(home: Likeness, limit: number): Listing[] {
  // A difference of 1 is 3 km, one bedroom or a price about 1.28 times as high. The logarithm
  // makes half the price count as much as double.
  return LISTINGS.filter((listing) => isAdvertised(listing) && listing.status === 'available')
    .filter(({ section, uprn }) => section === home.section && uprn !== home.uprn)
    .map((listing) => ({ listing, km: distanceKm(listing.street.centre, home.coordinates) }))
    .filter(({ km }) => km <= FURTHEST_KM)
    .map(({ listing, km }) => ({
      listing,
      difference:
        km / 3 +
        Math.abs(listing.bedrooms - home.bedrooms) +
        4 * Math.abs(Math.log(listing.price / home.price)),
    }))
    .sort((a, b) => a.difference - b.difference)
    .slice(0, limit)
    .map(({ listing }) => listing);
}
