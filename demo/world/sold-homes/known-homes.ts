/*
 * Builds the register of homes by UPRN and answers lookups from it. Named and listed homes are
 * placed first, then a sample of other houses fills each street around them. The register is built
 * once and shared by both exported functions.
 */
import { createRandom } from '../../random';
import { findListing, LISTING_IDS, LISTINGS } from '../listings';
import { HOUSE_NUMBERS, STREETS } from '../streets';
import { generateKnownHome, homeOfListing } from './generate-known-home';
import type { KnownHome } from './known-home';
import { LISTED_UPRNS, NAMED_HOMES } from './named-homes';

const HOMES_PER_STREET = 13;
const FIRST_UPRN = 100_120_000_000;
const PLACES_WITHOUT_SALES = ['london/camden-town', 'kielder', 'tyneham'];

function generateAll(): KnownHome[] {
  const listed = LISTINGS.flatMap((listing) => {
    const brief = listing.id === LISTING_IDS.withEverything ? { wasAdvertised: true, soldYearsAgo: [9] } : {};
    return listing.uprn ? homeOfListing(listing, listing.uprn, brief) : [];
  });
  const placed = [...NAMED_HOMES.map(generateKnownHome), ...listed];

  const others = STREETS.flatMap((street, streetIndex) => {
    if (PLACES_WITHOUT_SALES.includes(street.place.identifier)) return [];
    // Numbers in use are dropped after the sampling, so a street may gain fewer than 13 homes, but
    // no second home at a placed address.
    const taken = placed.filter((home) => home.street === street).map((home) => home.houseNumber);
    return createRandom(`sold/${street.postcode}`)
      .sample(HOUSE_NUMBERS, HOMES_PER_STREET)
      .filter((houseNumber) => !taken.includes(houseNumber))
      .map((houseNumber) =>
        generateKnownHome({
          uprn: String(FIRST_UPRN + streetIndex * 1000 + houseNumber),
          street,
          houseNumber,
        }),
      );
  });
  return [...placed, ...others];
}

let homesByUprn: Map<string, KnownHome> | undefined;

/** Made at the first question, so that the server starts without waiting for thousands of histories. */
const register = () => (homesByUprn ??= new Map(generateAll().map((home) => [home.uprn, home])));

export const knownHomes = (): KnownHome[] => [...register().values()];

export function findHome(uprn: string): KnownHome | undefined {
  const listedId = LISTED_UPRNS.get(uprn);
  // A short UPRN such as 102 leads through its listing to the home's real UPRN. The answer is a
  // copy under the UPRN that was asked for; the register keeps the real one.
  const home = register().get((listedId && findListing(listedId)?.uprn) || uprn);
  return home && listedId ? { ...home, uprn } : home;
}
