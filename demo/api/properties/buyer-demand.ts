/*
 * Estimates how keen buyers are on a home at three price levels, and shows the similar listings
 * behind each. An estimate is settled first, listingsByBand then sorts similar homes for sale into
 * bands around it, and both the figures and the listings are drawn from those bands.
 * presentPriceGroups reuses the same result as one flat list for choosing similar homes. What
 * comes out depends on the user's notes too, as they can supply the estimate or stand in for
 * missing details.
 */
import type { HomeNotes } from '../../world/accounts';
import { distanceKm, KM_PER_MILE } from '../../world/geometry';
import type { Listing } from '../../world/listings';
import { roundTo } from '../../world/money';
import { type KnownHome } from '../../world/sold-homes';
import { lifeCycleStatus, pictureUrl } from '../listings';
import { presentDemandHistory } from './demand-history';
import { saleEstimateOf } from './estimates';
import { listingsLike, positionOf } from './neighbours';

/**
 * Null and undefined mean the same for each option: not set.
 */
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

/**
 * Also caps the number of similar homes that the demand history starts from, as the list is cut
 * before it is counted.
 */
const LISTINGS_PER_BAND = 4;

/**
 * Whole thousands below a million, and at most two decimals above: 475,000 gives £475k and
 * 1,254,000 gives £1.25m.
 */
const thousands = (amount: number) =>
  amount < 1_000_000 ? `£${Math.round(amount / 1000)}k` : `£${Math.round(amount / 10_000) / 100}m`;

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

function statistics(home: KnownHome, band: BandName, listings: Listing[]) {
  // The seed joins the UPRN and the band, so the three bands of a home don't share one random
  // sequence.
  const history = presentDemandHistory(`demand/${home.uprn}/${band}`, BANDS[band].keenness, listings.length);
  const searches = history.past30DayImpressionsPerListings;
  // Buyers are put at a quarter of the searches: 1,400 searches give 350 buyers.
  return {
    data: { past30DayBuyers: Math.round(searches / 4), past30DayImpressionsPerListings: searches },
    dataV2: { __typename: 'BucketStatsV2', nearbyListings: listings.map(({ id }) => id), ...history },
  };
}

/**
 * Similar homes are fetched once, and the returned function filters them for each band. A band
 * includes its lower bound but not its upper one, so no listing lands in two: with an estimate of
 * 200,000, a price of 180,000 is medium and not low.
 */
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
  // An override beats the personalised estimate, which beats the calculated one. The personalised
  // one counts only if the option asks for it.
  const estimate = options.overrideEstimateValue ?? personalised ?? saleEstimateOf(home)?.currentPrice;
  // With no estimate, the home's own value places the bands. The three lists can then still be
  // filled while insights is null.
  const inBand = listingsByBand(home, estimate ?? home.value, options);
  const present = (band: BandName) =>
    inBand(band).map((listing) => presentNearbyListing(listing, origin, band));

  function figures(band: BandName) {
    // Checked before the listings, so a home without details is reported as such even when similar
    // homes are for sale. Either recorded details or the user's corrections will do.
    if (!home.hasRecordedDetails && !notes.corrections) {
      return { dataV2: { __typename: 'BucketStatsMissingPropertyAttributes' } };
    }
    const listings = inBand(band);
    return listings.length > 0
      ? statistics(home, band, listings)
      : { dataV2: { __typename: 'BucketStatsNoData', reason: 'No similar homes are on the market nearby.' } };
  }

  // Bounds are rounded in steps of 1,000 for estimates below 100,000 and of 5,000 from there on.
  // The low band of 200,000 reads '£140k - £180k'.
  const insight = (band: BandName, price: number) => ({
    priceRangeLabel: [BANDS[band].from, BANDS[band].to]
      .map((share) => thousands(roundTo(price * share, price < 100_000 ? 1000 : 5000)))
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

type NearbyListing = ReturnType<typeof presentNearbyListing>;

/** As real feeds are: one home has its UPRN only under its location, one comes twice, and one has no UPRN. */
function untidy([first, second, ...rest]: NearbyListing[]) {
  // Two listings are needed for the changes below, so a shorter list is returned as it is.
  if (!first || !second) return first ? [first] : [];
  // A copy of the second listing under the next id, with the UPRN gone from both places where it
  // is kept.
  const nameless = {
    ...second,
    listingId: second.listingId + 1,
    uprn: null,
    location: { ...second.location, uprn: null },
  };
  // Four listings A, B, C, D become six: A, B with its UPRN only in its location, C, D, A again,
  // and the nameless copy of B.
  return [first, { ...second, uprn: null }, ...rest, first, nameless];
}

export function presentPriceGroups(home: KnownHome, options: DemandOptions, origin: string) {
  // Empty notes are passed in, so a personalised estimate plays no part here even if the options
  // ask for one.
  const { priceBandLow, priceBandMedium, priceBandHigh } = presentBuyerDemand(home, {}, options, origin);
  // Homes about as dear come first: most people say yes to the first three.
  const similarListings = [...priceBandMedium, ...priceBandLow, ...priceBandHigh];
  // A listing without coordinates counts as no distance away, so it can't widen the radius.
  const distances = similarListings.map(({ location: { coordinates } }) =>
    coordinates ? distanceKm(coordinates, positionOf(home)) : 0,
  );
  // The radius is in whole miles, rounded up to take in the farthest listing: 2 km gives 2. The 0
  // covers an empty list, for which Math.max alone would give -Infinity.
  return {
    similarListings: untidy(similarListings),
    currentRadius: Math.ceil(Math.max(0, ...distances) / KM_PER_MILE),
  };
}
