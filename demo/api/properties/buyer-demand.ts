import { createRandom } from '../../random';
import type { HomeNotes } from '../../world/accounts';
import { isoDate, monthsAgo } from '../../world/clock';
import { distanceKm, KM_PER_MILE } from '../../world/geometry';
import type { Listing } from '../../world/listings';
import { roundTo } from '../../world/money';
import { type KnownHome } from '../../world/sold-homes';
import { lifeCycleStatus, pictureUrl } from '../listings';
import { percentageChange, saleEstimateOf } from './estimates';
import { listingsLike, positionOf } from './neighbours';

export interface DemandOptions {
  overrideEstimateValue?: number | null;
  usePersonalisedEstimate?: boolean | null;
  bedroomTolerance?: number | null;
}

/** Price bands as shares of the estimate, with how keen buyers are on each. */
const BANDS = {
  low: { from: 0.7, to: 0.9, keenness: 1.3 },
  medium: { from: 0.9, to: 1.1, keenness: 1 },
  high: { from: 1.1, to: 1.3, keenness: 0.7 },
};
type BandName = keyof typeof BANDS;

const LISTINGS_PER_BAND = 4;
const MONTHS = 12;

const thousands = (amount: number) => `£${Math.round(amount / 1000).toLocaleString('en-GB')}k`;

function presentNearbyListing(listing: Listing, origin: string, group: BandName) {
  return {
    listingId: listing.id,
    uprn: listing.uprn,
    displayAddress: listing.address,
    propertyType: listing.type,
    tenure: listing.tenure,
    totalBedrooms: listing.bedrooms,
    bathrooms: listing.bathrooms,
    livingRooms: listing.livingRooms,
    lifeCycleStatus: lifeCycleStatus(listing),
    pseudoFirstPublishedDate: listing.publishedAt.toISOString(),
    group,
    pricing: { price: listing.price },
    location: { coordinates: listing.coordinates, postalCode: listing.postcode, uprn: listing.uprn },
    content: listing.photos.map(({ name, caption }) => ({
      type: 'property_image',
      filename: name,
      original: pictureUrl(origin, name),
      caption,
    })),
    branch: listing.agent,
  };
}

/** Up to last month, oldest first, in three resolutions. */
function series(seed: string, level: number, similarListingsCount: number) {
  const random = createRandom(seed);
  const monthly = Array.from({ length: MONTHS }, (_, index) => ({
    date: `${isoDate(monthsAgo(MONTHS - index)).slice(0, 7)}-01`,
    count: Math.max(1, Math.round(level * (1 + 0.15 * Math.sin(index / 2)) * random.between(0.9, 1.1))),
    similarListingsCount,
  }));
  const every = (months: number) => monthly.filter((_, index) => (index + 1) % months === 0);
  const [before = 1, latest = 1] = monthly.slice(-2).map(({ count }) => count);
  return {
    monthly,
    twoMonthly: every(2),
    sixMonthly: every(6),
    latest,
    change: percentageChange(before, latest),
  };
}

function statistics(home: KnownHome, band: BandName, listings: Listing[]) {
  const seed = `demand/${home.uprn}/${band}`;
  const views = series(`${seed}/views`, 1400 * BANDS[band].keenness, listings.length);
  const saves = series(`${seed}/saves`, 45 * BANDS[band].keenness, listings.length);
  return {
    data: { past30DayBuyers: Math.round(views.latest / 4), past30DayImpressionsPerListings: views.latest },
    dataV2: {
      __typename: 'BucketStatsV2',
      past30DayImpressionsPerListings: views.latest,
      impressionsMonthlyPercentageChange: views.change,
      savesMonthlyPercentageChange: saves.change,
      similarListingsMonthlyChange: listings.filter(({ publishedAt }) => publishedAt > monthsAgo(1)).length,
      nearbyListings: listings.map(({ id }) => id),
      impressionsMonthly: views.monthly,
      impressionsTwoMonthly: views.twoMonthly,
      impressionsSixMonthly: views.sixMonthly,
      savesMonthly: saves.monthly,
      savesTwoMonthly: saves.twoMonthly,
      savesSixMonthly: saves.sixMonthly,
    },
  };
}

function listingsByBand(home: KnownHome, estimate: number, { bedroomTolerance }: DemandOptions) {
  const alike = listingsLike(home, 'for-sale', bedroomTolerance ?? undefined);
  return (band: BandName) =>
    alike
      .filter(({ price }) => price >= estimate * BANDS[band].from && price < estimate * BANDS[band].to)
      .slice(0, LISTINGS_PER_BAND);
}

export function presentBuyerDemand(
  home: KnownHome,
  notes: HomeNotes,
  options: DemandOptions,
  origin: string,
) {
  const personalised = options.usePersonalisedEstimate ? notes.personalisedEstimate?.estimate : undefined;
  const estimate = options.overrideEstimateValue ?? personalised ?? saleEstimateOf(home)?.currentPrice;
  const inBand = listingsByBand(home, estimate ?? home.value, options);
  const present = (band: BandName) =>
    inBand(band).map((listing) => presentNearbyListing(listing, origin, band));

  function figures(band: BandName) {
    if (!home.hasRecordedDetails && !notes.corrections) {
      return { dataV2: { __typename: 'BucketStatsMissingPropertyAttributes' } };
    }
    const listings = inBand(band);
    return listings.length > 0
      ? statistics(home, band, listings)
      : { dataV2: { __typename: 'BucketStatsNoData', reason: 'No similar homes are on the market nearby.' } };
  }

  const insight = (band: BandName, price: number) => ({
    priceRangeLabel: [BANDS[band].from, BANDS[band].to]
      .map((share) => thousands(roundTo(price * share, 5000)))
      .join(' - '),
    isInsightResultTruncated: false,
    ...figures(band),
  });

  return {
    insights: estimate
      ? {
          quarvoEstimate: estimate,
          quarvoEstimateLabel: thousands(estimate),
          lowerPrice: insight('low', estimate),
          currentPrice: insight('medium', estimate),
          higherPrice: insight('high', estimate),
        }
      : null,
    priceBandLow: present('low'),
    priceBandMedium: present('medium'),
    priceBandHigh: present('high'),
  };
}

export function presentPriceGroups(home: KnownHome, options: DemandOptions, origin: string) {
  const { priceBandLow, priceBandMedium, priceBandHigh } = presentBuyerDemand(home, {}, options, origin);
  const similarListings = [...priceBandLow, ...priceBandMedium, ...priceBandHigh];
  const distances = similarListings.map(({ location: { coordinates } }) =>
    coordinates ? distanceKm(coordinates, positionOf(home)) : 0,
  );
  return { similarListings, currentRadius: Math.ceil(Math.max(0, ...distances) / KM_PER_MILE) };
}
