import { monthsAgo } from '../../world/clock';
import { isAdvertised, type HomeType } from '../../world/listings';
import { fullAddressOf, type KnownHome } from '../../world/sold-homes';
import type { Context } from '../context';
import { listingUris, presentListing, presentPointsOfInterest, TENURE_LABELS } from '../listings';
import { presentBuyerDemand, presentPriceGroups, type DemandOptions } from './buyer-demand';
import { estimateOfKind, monthlyEstimatesOf, rentEstimateOf, saleEstimateOf } from './estimates';
import { listingsLike, positionOf, soldHomesLike } from './neighbours';
import { presentHistory } from './present-history';
import { presentTracking } from './present-tracking';

interface Limit {
  limit?: number | null;
}

const DEFAULT_LIMIT = 5;
const SOLD_NEARBY = 3;

/** The ten types that an owner can choose from are the only ones on record. */
const TYPE_LABELS: Record<HomeType, string | null> = {
  detached: 'Detached House',
  semi_detached: 'Semi-Detached House',
  terraced: 'Mid Terrace House',
  cottage: 'Detached House',
  bungalow: 'Detached Bungalow',
  flat: 'Purpose Built Flat',
  park_home: 'Detached Bungalow',
  land: null,
};

export function presentAddress(home: KnownHome) {
  return {
    uprn: home.uprn,
    fullAddress: fullAddressOf(home),
    postcode: home.street.postcode,
    outcode: home.street.neighbourhood.outcode,
    country: 'England',
    ...home.coordinates,
  };
}

function presentAttributes({
  hasRecordedDetails,
  bedrooms,
  bathrooms,
  livingRooms,
  tenure,
  type,
}: KnownHome) {
  if (!hasRecordedDetails) return {};
  return { bedrooms, bathrooms, livingRooms, tenure: TENURE_LABELS[tenure], propertyType: TYPE_LABELS[type] };
}

function presentLiveListings({ listing }: KnownHome) {
  if (!listing || !isAdvertised(listing)) return [];
  const price = listing.priceQualifier === 'poa' ? null : listing.price;
  return [
    {
      listingId: listing.id,
      displayAddress: listing.address,
      branchName: listing.agent?.name,
      uri: listingUris(listing).detail,
      totalBedrooms: listing.bedrooms,
      ...(listing.letting
        ? { transactionType: 'rent', rentPerMonth: price }
        : { transactionType: 'sale', price }),
    },
  ];
}

/** A `Property` as the caller sees it. Fields that cost something are functions, run only when asked for. */
export function presentProperty(home: KnownHome, context: Context): object {
  const { origin, account } = context;
  const notes = account?.homeNotes.get(home.uprn) ?? {};
  const { corrections, agentValuation, preferredEstimate = 'quarvo' } = notes;
  const present = (other: KnownHome) => presentProperty(other, context);

  return {
    uprn: home.uprn,
    address: presentAddress(home),
    attributes: {
      ...presentAttributes(home),
      userSubmitted: corrections && { ...corrections, userUuid: account?.userUuid },
    },
    history: () => presentHistory(home, origin),
    saleEstimate: () => saleEstimateOf(home),
    saleEstimates: () => monthlyEstimatesOf(home),
    rentEstimate: () => rentEstimateOf(home),
    liveListings: () => presentLiveListings(home),
    pointsOfInterest: () => presentPointsOfInterest(positionOf(home)),
    similarListingsV2: ({ limit }: Limit) =>
      listingsLike(home, home.listing?.section ?? 'for-sale')
        .slice(0, limit ?? DEFAULT_LIMIT)
        .map((listing) => presentListing(listing, origin)),
    similarProperties: ({ limit }: Limit) =>
      soldHomesLike(home)
        .slice(0, limit ?? DEFAULT_LIMIT)
        .map(present),

    trackedProperty: presentTracking(account?.trackedHomes.get(home.uprn), notes),
    latestAgentValuationEstimate:
      agentValuation === undefined ? null : { agentValuationAmount: agentValuation },
    latestPersonalisedEstimate: notes.personalisedEstimate,
    estimatePreference: () =>
      account && {
        estimatePreferenceType: preferredEstimate,
        estimateValue: estimateOfKind(home, notes, preferredEstimate),
      },

    buyerDemandData: (options: DemandOptions) => ({
      ...presentBuyerDemand(home, notes, options, origin),
      propertySoldNearby: () => soldHomesLike(home, monthsAgo(24)).slice(0, SOLD_NEARBY).map(present),
    }),
    buyerDemandByPriceGroup: (options: DemandOptions) => presentPriceGroups(home, options, origin),
  };
}
