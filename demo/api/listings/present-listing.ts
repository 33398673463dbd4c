/*
 * Assembles the full details of one listing, the largest answer in this folder. presentListing
 * gathers the results of the label, price, media, analytics and material information modules, and
 * the small functions above it shape the parts that belong to this page alone. The listing is only
 * read, and its optional parts (agent, coordinates, letting, size, energy rating) decide which
 * sections are filled. Media and analytics are spread in last, so a key they shared with the
 * object above would replace the earlier value.
 */
import { logoName } from '../../pictures';
import type { Agent } from '../../world/agents';
import { DAY_MS, NOW } from '../../world/clock';
import type { Coordinates } from '../../world/geometry';
import type { Listing } from '../../world/listings';
import { otherLandmarksNear, schoolsNear, stationsNear } from '../../world/surroundings';
import { branchUri, listingUris, logoUrl, sectionOf } from './addresses';
import {
  FURNISHING_LABELS,
  highlightsOf,
  publicationStatus,
  roomCountsOf,
  sizeOf,
  statusLabel,
  tagsOf,
  TENURE_LABELS,
} from './labels';
import { keyFactsOf, tenancyFeesOf, utilitiesOf } from './material-information';
import { presentAnalytics } from './present-analytics';
import { presentMedia } from './present-media';
import { presentPriceHistory, presentPricing, priceLabel } from './prices';

/**
 * Takes any position, not just that of a listing. The three groups are joined in a fixed order and
 * not sorted by distance across groups.
 */
export function presentPointsOfInterest(position: Coordinates) {
  const points = [...stationsNear(position), ...schoolsNear(position), ...otherLandmarksNear(position)];
  // Lifts the fields of the centre to the top level of each point and renames miles. The centre is
  // spread last, so it wins if a point has a field of the same name.
  return points.map(({ centre, miles, ...point }) => ({ ...point, ...centre, distanceMiles: miles }));
}

/**
 * Gives both phone numbers, so the reader of the answer has to pick one. The search card makes
 * that choice itself, by whether the listing is a letting.
 */
function presentBranch(agent: Agent, origin: string) {
  return {
    branchId: agent.branchId,
    branchName: agent.name,
    branchDetailsUri: branchUri(agent),
    isDeveloper: agent.isDeveloper,
    logoUrl: logoUrl(origin, agent.logo),
    redirectPhone: agent.phone,
    redirectLettingsPhone: agent.lettingsPhone,
  };
}

/**
 * The flags have one of two shapes: a letting tells its furnishing, student use and available
 * date, and a sale tells its tenure. Code that reads them can't count on either set of keys.
 */
function presentFeatures(listing: Listing) {
  const { letting, tenure } = listing;
  return {
    bullets: listing.bullets,
    highlights: highlightsOf(listing),
    flags: letting
      ? {
          furnishedState: { name: letting.furnishing, label: FURNISHING_LABELS[letting.furnishing] },
          studentFriendly: letting.isForStudents,
          availableFromDate: letting.availableFrom.toISOString(),
        }
      : { tenure: { name: tenure, label: TENURE_LABELS[tenure] } },
  };
}

/**
 * The partner's name feeds the disclaimer, the logo and the metadata, so changing the constant
 * keeps all three in step. The disclaimer is HTML, unlike the other texts here.
 */
function broadbandWidget(postcode: string, origin: string) {
  const partnerName = 'Brightwire';
  return {
    title: 'How fast is the broadband here?',
    subtitle: `Compare speeds and deals for ${postcode}.`,
    disclaimer: `<p>Speeds are estimates from <strong>${partnerName}</strong> and may vary.</p>`,
    link: { text: 'Compare deals', url: `${origin}/partners/broadband/` },
    logo: { src: logoUrl(origin, logoName({ agent: partnerName, seed: 1 })), width: 96, height: 48 },
    meta: { type: 'broadband', partnerName },
  };
}

/**
 * Views grow with the square root of the days online, so the early days count most. With an appeal
 * of 0.5 the factor is 170: 4 days give 340 views, and 30 days or more give 931. The listing must
 * not be published later than NOW, as the root of a negative number is NaN.
 */
function viewsInLast30Days({ publishedAt, appeal }: Listing): number {
  const days = Math.min(30, (NOW.getTime() - publishedAt.getTime()) / DAY_MS);
  return Math.round(Math.sqrt(days) * (40 + 260 * appeal));
}

/** A `ListingData`. */
export function presentListing(listing: Listing, origin: string) {
  const { agent, coordinates, sizeSqft, epcRating } = listing;
  // Goes into statusSummary, which is an object only when there is a label to show.
  const status = statusLabel(listing);

  // Without coordinates, the points of interest and transports are empty lists, not null. Without
  // an agent, branch still has the name 'Private seller', while branchV2 carries the missing agent
  // through and no broadband widget is offered; land never gets that widget either. The top-level
  // tenure is null for a letting, in line with the flags in features.
  return {
    __typename: 'ListingData',
    listingId: listing.id,
    title: listing.title,
    displayAddress: listing.address,
    category: 'residential',
    section: sectionOf(listing),
    publicationStatus: publicationStatus(listing),
    publishedOn: listing.publishedAt.toISOString(),
    statusSummary: status && { label: status },
    tags: tagsOf(listing).map((label) => ({ label })),
    tenure: listing.letting ? null : listing.tenure,
    detailedDescription: listing.description,
    administrationFees: tenancyFeesOf(listing),
    metaTitle: `${listing.title} in ${listing.address}`,
    metaDescription: `${listing.title} in ${listing.address}, ${priceLabel(listing)}.`,
    listingUris: listingUris(listing),
    pricing: presentPricing(listing),
    priceHistory: presentPriceHistory(listing),
    counts: {
      numBedrooms: listing.bedrooms,
      numBathrooms: listing.bathrooms,
      numLivingRooms: listing.livingRooms,
    },
    features: presentFeatures(listing),
    featurePreview: roomCountsOf(listing),
    floorArea: sizeSqft && {
      label: `${sizeSqft} sq. ft`,
      value: sizeSqft,
      units: 'sq_feet',
      unitsLabel: 'sq. ft',
    },
    ingested: sizeOf(listing),
    ntsInfo: keyFactsOf(listing),
    additionalNtsInfo: utilitiesOf(listing),
    derived: { buyerIncentives: listing.incentives },
    derivedEPC: epcRating && { efficiencyRating: epcRating },
    viewCount: { viewCount30day: viewsInLast30Days(listing) },
    location: {
      coordinates: coordinates && { ...coordinates, isApproximate: false },
      postalCode: listing.postcode,
      streetName: listing.street.name,
      propertyNumberOrName: String(listing.houseNumber),
      townOrCity: listing.place.postTown,
      countryCode: 'GB',
      uprn: listing.uprn,
    },
    pointsOfInterest: coordinates ? presentPointsOfInterest(coordinates) : [],
    transports: (coordinates ? stationsNear(coordinates) : []).map(({ title, type, miles }) => ({
      title,
      poiType: type,
      distanceInMiles: miles,
    })),
    branch: { name: agent?.name ?? 'Private seller', logoUrl: agent && logoUrl(origin, agent.logo) },
    branchV2: agent && presentBranch(agent, origin),
    staticWidgets: agent && listing.type !== 'land' ? [broadbandWidget(listing.postcode, origin)] : [],
    ...presentMedia(listing, origin),
    ...presentAnalytics(listing, origin),
  };
}
