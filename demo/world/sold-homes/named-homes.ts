/*
 * Describes the Oxford homes, blocks of flats and sample street that stand for particular
 * situations. The briefs hold just the facts that matter, and generateKnownHome adds the rest.
 * Listed homes have no brief here: their short UPRNs point to a listing, and findHome follows
 * them.
 */
import { LISTING_IDS } from '../listings';
import { getStreet, SAMPLE_STREET } from '../streets';
import type { HomeBrief } from './generate-known-home';

/** Homes in Oxford that show one situation each. A home that a screen needs belongs here. */
export const UPRNS = {
  withEverything: '100',
  withoutEstimateOrHistory: '101',
  listedForSale: '102',
  listedToRent: '103',
  cottage: '104',
  familySemi: '105',
  rentedTerrace: '106',
  flatWithoutEstimate: '107',
  withoutDetails: '108',
  withoutCoordinates: '109',
  soldJustUnderFourYearsAgo: '110',
  soldFourYearsAgo: '111',
  soldForOverAMillion: '112',
  soldWithoutPrice: '113',
  soldWithoutDate: '114',
  /** Asking for it fails. */
  failing: '998',
  /** No home has this UPRN. */
  unknown: '999',
} as const;

/** Short UPRNs under which the homes of these listings answer as well. */
export const LISTED_UPRNS = new Map<string, number>([
  [UPRNS.listedForSale, LISTING_IDS.reducedByFivePercent],
  [UPRNS.listedToRent, LISTING_IDS.rentalAvailableSoon],
]);

/**
 * Throws while the module loads if Oxford has no street of this name.
 */
function home(uprn: string, houseNumber: number, street: string, facts: Partial<HomeBrief>): HomeBrief {
  return { uprn, houseNumber, street: getStreet('oxford', street), ...facts };
}

/** Flats that share one point on the map, one for each of the given times of sale. */
function block(firstUprn: number, street: string, soldYearsAgo: number[]): HomeBrief[] {
  // The shared house number 110 gives the flats one position, while UPRNs and flat numbers count
  // up: 200 to 204 for the five in Juxon Street.
  return soldYearsAgo.map((years, index) =>
    home(String(firstUprn + index), 110, street, {
      type: 'flat',
      flatNumber: index + 1,
      soldYearsAgo: [years],
    }),
  );
}

/** The homes of AB1 2CD, worth from £20,000 to £2m. */
function sampleStreet(firstUprn: number): HomeBrief[] {
  // The order fixes both UPRN and house number, so new homes go at the end.
  const homes: Partial<HomeBrief>[] = [
    { type: 'semi_detached', bedrooms: 3, value: 420_000, soldYearsAgo: [8, 19], wasAdvertised: true },
    { type: 'terraced', bedrooms: 2, value: 320_000, soldYearsAgo: [11] },
    { type: 'flat', bedrooms: 1, value: 105_000, soldYearsAgo: [] },
    { type: 'bungalow', bedrooms: 1, value: 20_000, soldYearsAgo: [] },
    { type: 'detached', bedrooms: 6, value: 2_000_000, soldYearsAgo: [14] },
  ];
  // SAMPLE_STREET is not among STREETS, so getStreet cannot find it and no random homes are added
  // there.
  return homes.map((facts, index) => ({
    uprn: String(firstUprn + index),
    houseNumber: 1 + index,
    street: SAMPLE_STREET,
    ...facts,
  }));
}

/**
 * UPRNs must not overlap, as a later home replaces an earlier one in the register: the block from
 * 300 runs to 419. An empty soldYearsAgo means never sold, while leaving it out lets the generator
 * choose the sales. The two homes around the four-year mark were sold 1,432 and 1,465 days ago, on
 * either side of 1,461. lastSaleLacks only marks what is lost; the sale itself is still generated
 * with both date and price.
 */
export const NAMED_HOMES: HomeBrief[] = [
  home(UPRNS.withEverything, 18, 'Divinity Road', {
    type: 'terraced',
    bedrooms: 4,
    soldYearsAgo: [2.5, 9, 17],
    wasAdvertised: true,
  }),
  home(UPRNS.withoutEstimateOrHistory, 20, 'Divinity Road', { hasEstimate: false, soldYearsAgo: [] }),
  home(UPRNS.cottage, 4, 'Ferry Road', { type: 'cottage' }),
  home(UPRNS.familySemi, 27, 'Cricket Road', {
    type: 'semi_detached',
    bedrooms: 3,
    value: 445_000,
    soldYearsAgo: [7, 16],
    wasAdvertised: true,
  }),
  home(UPRNS.rentedTerrace, 33, 'Cranham Street', { type: 'terraced', bedrooms: 2 }),
  home(UPRNS.flatWithoutEstimate, 15, 'Western Road', { type: 'flat', hasEstimate: false }),
  home(UPRNS.withoutDetails, 52, 'Lime Walk', { hasRecordedDetails: false, soldYearsAgo: [] }),
  home(UPRNS.withoutCoordinates, 32, 'Ferry Road', { coordinates: null }),
  home(UPRNS.soldJustUnderFourYearsAgo, 8, 'Helen Road', { soldYearsAgo: [3.92] }),
  home(UPRNS.soldFourYearsAgo, 10, 'Helen Road', { soldYearsAgo: [4.01] }),
  home(UPRNS.soldForOverAMillion, 2, 'Lonsdale Road', {
    type: 'detached',
    bedrooms: 6,
    value: 1_650_000,
    soldYearsAgo: [0.4, 12],
  }),
  ...sampleStreet(150),
  home(UPRNS.soldWithoutPrice, 14, 'Helen Road', { soldYearsAgo: [0.3], lastSaleLacks: 'price' }),
  home(UPRNS.soldWithoutDate, 16, 'Helen Road', { soldYearsAgo: [6], lastSaleLacks: 'date' }),
  ...block(200, 'Juxon Street', [0.5, 1.5, 6, 9, 14]),
  ...block(210, 'Hurst Street', [6, 8, 11, 19]),
  ...block(220, 'Windmill Road', [0.05, 0.1, 2]),
  ...block(
    300,
    'Hollow Way',
    Array.from({ length: 120 }, (_, index) => 1.2 + index * 0.17),
  ),
];
