import { hasCoordinates } from '@/features/common/map';
import type { BuyerDemandByPriceGroupQuery } from '@/graphql';
import type { Coordinates } from '@/utils/coordinates';
import { formatPrice } from '@/utils/format';
import { compact } from '@/utils/list';
import { capitalise } from '@/utils/text';

type OwnHome = NonNullable<BuyerDemandByPriceGroupQuery['property']>;
export type SimilarListing = NonNullable<OwnHome['buyerDemandByPriceGroup']>['similarListings'][number];

export type SimilarHomeCardModel = {
  /** The UPRN. */
  id: string;
  images: string[];
  propertyType: string;
  outcode: string;
  /** Missing if it could not be loaded. */
  price: string | undefined;
  rooms: Pick<SimilarListing, 'bathrooms' | 'livingRooms'> & { bedrooms: number | null };
  distanceText?: string;
};

/** Labels that differ from the server's value in more than blanks and a capital. */
const TYPE_LABELS = new Map([
  ['farms_land', 'Farms/land'],
  ['hospitality', 'Leisure/hospitality'],
  ['industrials', 'Industrial'],
  ['pub_bar', 'Pub/Bar'],
  ['retail', 'Retail premise'],
  ['semi_detached', 'Semi-detached'],
  ['semi_detached_bungalow', 'Semi-detached bungalow'],
  ['shared_ownership', 'Shared Ownership'],
  ['unserviced_office', 'Office'],
]);

function getPropertyTypeLabel(type: string | null) {
  if (!type) return 'Property';
  return TYPE_LABELS.get(type) ?? capitalise(type.replaceAll('_', ' '));
}

const RADIANS_PER_DEGREE = Math.PI / 180;
const MILES_PER_DEGREE = 60 * 1.1515;

function getDistanceMiles(from: Coordinates, to: Coordinates) {
  const fromLatitude = from.latitude * RADIANS_PER_DEGREE;
  const toLatitude = to.latitude * RADIANS_PER_DEGREE;
  const eastward = (to.longitude - from.longitude) * RADIANS_PER_DEGREE;
  const cosine =
    Math.sin(fromLatitude) * Math.sin(toLatitude) +
    Math.cos(fromLatitude) * Math.cos(toLatitude) * Math.cos(eastward);
  // Rounding errors push the cosine of a point with itself above 1.
  const degrees = Math.acos(Math.min(cosine, 1)) / RADIANS_PER_DEGREE;
  return Math.round(degrees * MILES_PER_DEGREE * 100) / 100;
}

function pluralMiles(miles: number) {
  const rounded = Math.round(miles * 10) / 10;
  return `${rounded} ${rounded === 1 ? 'Mile' : 'Miles'}`;
}

function describePrice(pricing: SimilarListing['pricing']) {
  const price = pricing && pricing.price;
  if (price === undefined) return undefined;
  return price ? formatPrice(price) : 'Price not available';
}

/** `null` if the listing has none, and `undefined` if it could not be loaded. */
export const getUprn = ({ uprn, location }: SimilarListing) => uprn || (location && location.uprn);

/** Nothing for a listing without a UPRN: the server could make no estimate from it. */
export function mapBuyerDemandListing(
  listing: SimilarListing,
  address: OwnHome['address'],
): SimilarHomeCardModel | undefined {
  const { location, pricing, totalBedrooms, bathrooms, livingRooms } = listing;
  const id = getUprn(listing);
  if (!id) return undefined;

  const position = location?.coordinates;
  const photos = compact(listing.content).filter(({ type }) => type === 'property_image');
  return {
    id,
    images: compact(photos.map(({ original }) => original)),
    propertyType: getPropertyTypeLabel(listing.propertyType),
    outcode: location?.postalCode?.split(' ')[0] ?? '',
    price: describePrice(pricing),
    rooms: { bedrooms: totalBedrooms, bathrooms, livingRooms },
    distanceText:
      hasCoordinates(address) && hasCoordinates(position)
        ? pluralMiles(getDistanceMiles(address, position))
        : undefined,
  };
}
