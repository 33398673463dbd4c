import { createRandom } from '../../random';
import { getPlace } from '../places';
import { HOUSE_NUMBERS, streetsOf, type Street } from '../streets';
import { generateListing, type ListingBrief } from './generate-listing';
import type { Listing, Section } from './listing';
import { NAMED_LISTINGS } from './named-listings';

/**
 * How many homes a search without filters finds. Places that are missing here have none.
 * Add new places at the end: a row's position is part of its listings' ids.
 */
const STOCK: [place: string, forSale: number, toRent: number][] = [
  ['oxford', 130, 20],
  // Exactly two pages of results, and two pages and one home.
  ['woodstock', 52, 0],
  ['burford', 53, 0],
  ['abingdon', 34, 4],
  ['bath', 6, 3],
  ['bristol', 28, 10],
  ['cambridge', 20, 8],
  ['brighton', 16, 6],
  ['manchester', 20, 10],
  ['leeds', 18, 10],
  ['york', 14, 4],
  ['london/hampstead', 14, 6],
  ['london/kings-cross', 10, 7],
  ['london/islington', 14, 7],
  ['london/clapham', 14, 7],
  ['london/greenwich', 12, 6],
];

const FIRST_ID = 71_000_000;
/** Leaves room for the seeds of a listing's photos, which count up from its id. */
const ID_STEP = 21;
const HOMES_PER_FEATURED = 26;
const HOMES_PER_AGREED = 12;

/** Whether a search may find the listing at all. */
export const isAdvertised = ({ status, agent }: Listing) => status !== 'expired' && agent !== null;

const named = NAMED_LISTINGS.map(generateListing);

function briefsFor(identifier: string, section: Section, count: number) {
  const namedCount = named.filter(
    (listing) =>
      listing.place.identifier === identifier &&
      listing.section === section &&
      listing.status === 'available' &&
      isAdvertised(listing),
  ).length;
  const featuredCount = Math.round(count / HOMES_PER_FEATURED);

  const available = Array.from({ length: count - namedCount }, (_, index): Partial<ListingBrief> =>
    index < featuredCount ? { promotion: 'featured' } : {},
  );
  const taken = Array.from(
    { length: Math.floor(count / HOMES_PER_AGREED) },
    (_, index): Partial<ListingBrief> => ({
      status: index % 2 === 0 ? 'agreed' : 'under-offer',
    }),
  );
  return [...available, ...taken].map((brief) => ({ ...brief, section }));
}

function freeHouseNumbers(street: Street, count: number): number[] {
  const taken = named.filter((listing) => listing.street === street).map(({ houseNumber }) => houseNumber);
  const free = HOUSE_NUMBERS.filter((houseNumber) => !taken.includes(houseNumber));
  return createRandom(`houses/${street.postcode}`).sample(free, count);
}

function stockPlace([identifier, forSale, toRent]: (typeof STOCK)[number], row: number): Listing[] {
  const streets = streetsOf(getPlace(identifier));
  const briefs = [...briefsFor(identifier, 'for-sale', forSale), ...briefsFor(identifier, 'to-rent', toRent)];
  const perStreet = Math.ceil(briefs.length / streets.length);
  const addresses = createRandom(`stock/${identifier}`).shuffle(
    streets.flatMap((street) =>
      freeHouseNumbers(street, perStreet).map((houseNumber) => ({ street, houseNumber })),
    ),
  );

  return briefs.flatMap((brief, index) => {
    const address = addresses[index];
    const id = FIRST_ID + row * 10_000 + index * ID_STEP;
    return address ? generateListing({ ...brief, ...address, id }) : [];
  });
}

export const LISTINGS: readonly Listing[] = [...named, ...STOCK.flatMap(stockPlace)];

const listingsById = new Map(LISTINGS.map((listing) => [listing.id, listing]));

export const findListing = (id: number | string) => listingsById.get(Number(id));

/** The latest price change if it was a cut, with its size in whole per cent. */
export function reductionOf({ priceChanges }: Listing): { date: Date; percent: number } | null {
  const change = priceChanges.at(-1);
  if (!change || change.to >= change.from) return null;
  return { date: change.date, percent: Math.round((1 - change.to / change.from) * 100) };
}
