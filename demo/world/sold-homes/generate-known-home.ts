/*
 * Fills in a brief to make a home with its past sales and adverts. The random numbers are seeded
 * with the UPRN, so a home comes out the same every time, but adding or moving a draw changes the
 * homes that pass through it. A listed home goes through homeOfListing, which works out a value
 * and sale dates, hands them to generateKnownHome and then puts the running advert in front.
 */
import { floorPlanName, photoName, type HouseStyle, type Scene } from '../../pictures';
import { createRandom, hashText, type Random } from '../../random';
import { DAY_MS, daysAgo } from '../clock';
import { generateHome, type HomeType, type Listing } from '../listings';
import { roundTo } from '../money';
import { positionOfHouse } from '../streets';
import type { KnownHome, PastListing, Sale } from './known-home';
import { valueAt, valueForRent } from './prices';

export type HomeBrief = Pick<KnownHome, 'uprn' | 'street' | 'houseNumber'> &
  Partial<KnownHome> & {
    /** How many years ago it changed hands, the latest sale first. */
    soldYearsAgo?: number[];
    /** Whether every sale left an advert behind; by default about half of the homes have them. */
    wasAdvertised?: boolean;
  };

const YEARS_OF_RECORDS = 30;
const DAYS_FROM_ADVERT_TO_SALE = 130;
const SCENES: Scene[] = ['front', 'living-room', 'kitchen', 'bedroom', 'bathroom'];
const STYLES: Partial<Record<HomeType, HouseStyle>> = {
  detached: 'detached',
  semi_detached: 'semi',
  terraced: 'terrace',
  flat: 'flats',
  bungalow: 'bungalow',
};

function chooseSaleYears(random: Random, latest: number): number[] {
  const years: number[] = [];
  // Sales lie 4 to 16 years apart, newest first, until the records end: from 6, gaps of 10 and 15
  // give 6 and 16, as 31 is too long ago.
  for (let year = latest; year < YEARS_OF_RECORDS; year += random.between(4, 16)) years.push(year);
  return years;
}

function saleOf(random: Random, value: number, yearsAgo: number): Sale {
  const date = daysAgo(Math.round(yearsAgo * 365.25));
  return { date, price: roundTo(valueAt(value, date) * random.between(0.95, 1.03), 500) };
}

/**
 * The asking price lies 3 % above the sale, in steps of £5,000: a sale at £420,000 was advertised
 * at £435,000.
 */
function advertBefore(sale: Sale, style: HouseStyle, bedrooms: number, seed: number): PastListing {
  return {
    date: new Date(sale.date.getTime() - DAYS_FROM_ADVERT_TO_SALE * DAY_MS),
    price: roundTo(sale.price * 1.03, 5000),
    photos: SCENES.map((scene) => photoName({ scene, style, seed })),
    floorPlans: [floorPlanName({ bedrooms, floor: 0, seed })],
  };
}

export function generateKnownHome({ soldYearsAgo, wasAdvertised, ...brief }: HomeBrief): KnownHome {
  const { uprn, street, houseNumber } = brief;
  const random = createRandom(`home/${uprn}`);
  const fixed = {
    ...(brief.type && { type: brief.type }),
    ...(brief.bedrooms && { bedrooms: brief.bedrooms }),
  };
  const { type, bedrooms, bathrooms, livingRooms, tenure, sizeSqft } =
    brief.listing ?? generateHome(random, street.place, 'for-sale', fixed);
  const style = brief.listing?.style ?? STYLES[type] ?? 'cottage';
  // priceLevel is the price of 1,000 sq ft, the size also assumed where none is known.
  const value =
    brief.value ?? street.place.priceLevel * ((sizeSqft ?? 1000) / 1000) * random.between(0.86, 1.16);
  // The power favours recent sales: a draw of 0.5 gives about 5.4 years, not 12. An empty list in
  // the brief means no sales and is kept.
  const years = soldYearsAgo ?? chooseSaleYears(random, 0.15 + random.next() ** 2.2 * 24);
  const sales = years.map((yearsAgo) => saleOf(random, value, yearsAgo));
  const advertisedSales = (wasAdvertised ?? random.chance(0.55)) ? sales.slice(0, 3) : [];
  // The listing's own id makes old adverts show the same house as the first photos of the running
  // one.
  const seed = brief.listing?.id ?? hashText(uprn);

  // The brief is spread last, so even a null in it replaces a generated fact, as with homes
  // without coordinates.
  return {
    flatNumber: type === 'flat' ? random.int(1, 8) : null,
    coordinates: positionOfHouse(street, houseNumber),
    type,
    style,
    bedrooms,
    bathrooms,
    livingRooms,
    tenure,
    hasRecordedDetails: true,
    value,
    hasEstimate: true,
    sales,
    pastListings: advertisedSales.map((sale) => advertBefore(sale, style, bedrooms, seed)),
    listing: null,
    ...brief,
  };
}

/** The home behind a listing. Its history ends with the advert that is running now. */
export function homeOfListing(listing: Listing, uprn: string, brief: Partial<HomeBrief> = {}): KnownHome {
  const { street, houseNumber, coordinates, price, priceChanges, publishedAt } = listing;
  const random = createRandom(`listed-home/${uprn}`);
  const isForSale = listing.section === 'for-sale';
  const isUnbuiltOrNew = listing.isNewHome || listing.type === 'land';
  const home = generateKnownHome({
    uprn,
    street,
    houseNumber,
    coordinates,
    listing,
    value: isForSale ? price * random.between(0.94, 1.02) : valueForRent(price),
    soldYearsAgo: isUnbuiltOrNew ? [] : chooseSaleYears(random, random.between(3, 15)),
    ...brief,
  });
  if (!isForSale || listing.priceQualifier === 'poa') return home;

  // The first asking price, before any cuts: 950,000 for a home that now asks 875,000. Rentals and
  // prices on application returned above, since they have no sale price to show.
  const current = { date: publishedAt, price: priceChanges[0]?.from ?? price, photos: [], floorPlans: [] };
  return { ...home, pastListings: [current, ...home.pastListings] };
}
