/*
 * Describes hand-picked Oxford listings as briefs, which listings.ts turns into full listings
 * ahead of the random stock. Each brief starts from a few plain defaults and overrides what its
 * situation needs; other facts are left out for generateListing to settle. The ids stay below
 * 71,000,000, where the ids of the stock begin. Dates count from the demo clock, so an advert
 * keeps its age whenever the world is built.
 */
import { AGENTS, BRAND_WITHOUT_PHONE } from '../agents';
import { daysAgo, daysAhead, hoursAgo } from '../clock';
import { getStreet, positionOfHouse } from '../streets';
import type { ListingBrief } from './generate-listing';

/** Listings in Oxford that show one situation each. Flows rely on these ids. */
export const LISTING_IDS = {
  withEverything: 70_000_001,
  premium: 70_000_002,
  withoutPhotos: 70_000_003,
  priceOnApplication: 70_000_004,
  reducedByFivePercent: 70_000_005,
  sameSpotFirst: 70_000_006,
  sameSpotSecond: 70_000_007,
  sameSpotStudio: 70_000_008,
  withoutCoordinates: 70_000_009,
  approximateSize: 70_000_010,
  agentWithoutPhone: 70_000_011,
  land: 70_000_012,
  parkHome: 70_000_013,
  newHomeWithSchemes: 70_000_014,
  newHomeWithOneScheme: 70_000_015,
  pdfFloorPlans: 70_000_016,
  soldSubjectToContract: 70_000_017,
  expired: 70_000_018,
  /** No photos, coordinates, UPRN or agent. It opens by its id, but no search finds it. */
  bare: 70_000_019,
  rentalAvailableSoon: 70_000_020,
  rentalAvailableNow: 70_000_021,
  /** No listing has this id. */
  notFound: 70_000_404,
} as const;

/**
 * The annotation widens the literal ids to plain numbers, so that includes() accepts an id of type
 * number.
 */
export const TOP_LEAD_IDS: number[] = [LISTING_IDS.withEverything, LISTING_IDS.reducedByFivePercent];

/**
 * Builds the brief of a home for sale in Oxford. The street must exist there under exactly this
 * name: getStreet throws otherwise, and as the briefs are built while the module loads, a typing
 * error stops the whole world from loading.
 */
function forSale(
  id: number,
  houseNumber: number,
  street: string,
  facts: Partial<ListingBrief>,
): ListingBrief {
  // Pinned for every named home, so that a listing is new, for auction, for retirement or promoted
  // only where its own facts say so.
  const usual = { isNewHome: false, isAuction: false, isRetirementHome: false, promotion: null };
  // The facts come last and win over the defaults, as isNewHome does for the homes in Rymers Lane.
  // The street is the very object from STREETS, which matters because freeHouseNumbers compares
  // streets by identity.
  return { id, section: 'for-sale', street: getStreet('oxford', street), houseNumber, ...usual, ...facts };
}

/**
 * Takes the same arguments as forSale. The section is set after the spread, so it replaces the one
 * that forSale wrote.
 */
const toRent: typeof forSale = (...brief) => ({ ...forSale(...brief), section: 'to-rent' });

/**
 * Shared terms of the rentals. The spread of facts is shallow and letting is replaced as a whole,
 * so each rental spreads these terms itself and adds its date and furnishing.
 */
const TENANCY = { allowsPets: true, includesBills: false, isForStudents: false, isHouseShare: false };

/**
 * An available listing with an agent counts towards the total in STOCK, so adding one here makes
 * one generated home fewer and can change which homes the later generated ids stand for. Its house
 * number is also withheld from the stock. Where price changes are given, the last one must end at
 * the price, which a test checks: withEverything falls from 950,000 to 915,000 and then to its
 * price of 875,000. For reducedByFivePercent, reductionOf gets 1 - 475,000 / 500,000, which is 5
 * per cent.
 */
export const NAMED_LISTINGS: ListingBrief[] = [
  forSale(LISTING_IDS.withEverything, 42, 'Kingston Road', {
    type: 'terraced',
    bedrooms: 4,
    bathrooms: 2,
    livingRooms: 2,
    sizeSqft: 1485,
    isSizeApproximate: false,
    features: [
      'period',
      'kitchenIsland',
      'fireplace',
      'woodFloors',
      'homeOffice',
      'enSuite',
      'garden',
      'southFacing',
      'patio',
    ],
    councilTaxBand: null,
    price: 875_000,
    priceQualifier: 'guide_price',
    isChainFree: true,
    publishedAt: daysAgo(48),
    priceChanges: [
      { date: daysAgo(27), from: 950_000, to: 915_000 },
      { date: daysAgo(6), from: 915_000, to: 875_000 },
    ],
    appeal: 1,
    photoCount: 12,
    floorPlanFormat: 'image',
    hasTour: true,
    hasDocuments: true,
  }),
  forSale(LISTING_IDS.premium, 17, 'Lonsdale Road', {
    type: 'detached',
    bedrooms: 5,
    promotion: 'premium',
    publishedAt: hoursAgo(2),
    appeal: 0.99,
  }),
  forSale(LISTING_IDS.withoutPhotos, 88, 'Cricket Road', {
    type: 'semi_detached',
    photoCount: 0,
    appeal: 0.8,
  }),
  forSale(LISTING_IDS.priceOnApplication, 3, 'Victoria Road', {
    type: 'detached',
    bedrooms: 6,
    priceQualifier: 'poa',
    priceChanges: [],
    appeal: 0.85,
  }),
  forSale(LISTING_IDS.reducedByFivePercent, 61, 'Lime Walk', {
    type: 'semi_detached',
    bedrooms: 3,
    features: ['bayWindow', 'utilityRoom', 'garden', 'parking'],
    price: 475_000,
    publishedAt: daysAgo(20),
    priceChanges: [{ date: hoursAgo(5), from: 500_000, to: 475_000 }],
    appeal: 0.98,
  }),
  forSale(LISTING_IDS.sameSpotFirst, 9, 'Marlborough Road', { type: 'flat', bedrooms: 2 }),
  forSale(LISTING_IDS.sameSpotSecond, 9, 'Marlborough Road', { type: 'flat', bedrooms: 1 }),
  forSale(LISTING_IDS.sameSpotStudio, 9, 'Marlborough Road', { type: 'flat', bedrooms: 0 }),
  forSale(LISTING_IDS.withoutCoordinates, 30, 'Ferry Road', { coordinates: null }),
  forSale(LISTING_IDS.approximateSize, 54, 'Hurst Street', {
    type: 'terraced',
    isSizeApproximate: true,
    appeal: 0.9,
  }),
  forSale(LISTING_IDS.agentWithoutPhone, 12, 'Helen Road', {
    agent: AGENTS.find(({ brand }) => brand === BRAND_WITHOUT_PHONE) ?? null,
    appeal: 0.88,
  }),
  forSale(LISTING_IDS.land, 118, 'Oxford Road', {
    type: 'land',
    bathrooms: 0,
    livingRooms: 0,
    sizeSqft: null,
    epcRating: null,
    councilTaxBand: null,
    price: 295_000,
    isChainFree: false,
    photoCount: 3,
    floorPlanFormat: null,
    hasTour: false,
  }),
  forSale(LISTING_IDS.parkHome, 116, 'Hollow Way', {
    type: 'park_home',
    features: ['garden', 'parking'],
    price: 165_000,
  }),
  forSale(LISTING_IDS.newHomeWithSchemes, 5, 'Rymers Lane', {
    type: 'semi_detached',
    bedrooms: 3,
    isNewHome: true,
    isSharedOwnership: true,
    // The app does not know the last of these, and has to pass over it.
    incentives: ['deposit_unlock', 'shared_ownership', 'part_exchange'],
    appeal: 0.97,
  }),
  // On one plot with the home above, as new homes often are.
  forSale(LISTING_IDS.newHomeWithOneScheme, 7, 'Rymers Lane', {
    type: 'detached',
    bedrooms: 3,
    price: 575_000,
    coordinates: positionOfHouse(getStreet('oxford', 'Rymers Lane'), 5),
    isNewHome: true,
    isSharedOwnership: false,
    incentives: ['own_new_rate_reducer'],
  }),
  forSale(LISTING_IDS.pdfFloorPlans, 26, 'Divinity Road', {
    type: 'terraced',
    floorPlanFormat: 'pdf',
    hasDocuments: true,
  }),
  forSale(LISTING_IDS.soldSubjectToContract, 73, 'Southfield Road', { status: 'agreed' }),
  forSale(LISTING_IDS.expired, 14, 'Juxon Street', { status: 'expired', publishedAt: daysAgo(140) }),
  forSale(LISTING_IDS.bare, 99, 'Cornwallis Road', {
    uprn: null,
    coordinates: null,
    agent: null,
    sizeSqft: null,
    epcRating: null,
    features: [],
    photoCount: 0,
    floorPlanFormat: null,
    hasTour: false,
    hasDocuments: false,
  }),
  toRent(LISTING_IDS.rentalAvailableSoon, 21, 'Observatory Street', {
    type: 'terraced',
    bedrooms: 2,
    price: 1950,
    letting: { ...TENANCY, availableFrom: daysAhead(21), furnishing: 'furnished' },
    appeal: 1,
  }),
  toRent(LISTING_IDS.rentalAvailableNow, 36, 'Windmill Road', {
    type: 'flat',
    bedrooms: 1,
    letting: { ...TENANCY, availableFrom: daysAgo(4), furnishing: 'unfurnished' },
    appeal: 0.99,
  }),
];
