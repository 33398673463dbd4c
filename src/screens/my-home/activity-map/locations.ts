import { hasCoordinates } from '@/features/common/map';
import { toPhotoAddress } from '@/features/listing/model';
import type { ListingBandFragment, MyHomeLocalActivityQuery } from '@/graphql';
import type { MapRegion } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';
import { shortenPrice } from '@/utils/format';
import { DATE_FORMAT, tryFormatDate } from '@/utils/format-date';
import { compact, groupBy } from '@/utils/list';
import { toSentenceCase } from '@/utils/text';

import { getPhotoNames, joinPriceBands } from '../nearby-listings';

const DEFAULT_DELTA = 0.03;
const DELTA_MARGIN = 0.02;

type Activity = NonNullable<MyHomeLocalActivityQuery['property']>['buyerDemandData'];
type SoldHome = NonNullable<NonNullable<Activity>['propertySoldNearby']>[number];

export type MapLocation = {
  id: string;
  /** A sold home has none, and leads nowhere. */
  listingId?: string;
  coordinates: Coordinates;
  /** In a few letters, for the pin. */
  priceLabel: string;
  displayAddress: string;
  description?: string;
  attributes: {
    bedrooms: number;
    bathrooms: number;
    livingRooms: number;
    propertyType: string;
    tenure: string;
  };
  image?: string;
  thumbnail?: string;
};

function describe(
  verb: 'Listed' | 'Sold',
  date: string | null | undefined,
  price: number | null | undefined,
) {
  const month = tryFormatDate(date, DATE_FORMAT.MONTH_YEAR);
  return month && `${verb} ${month}${price ? ` for ${shortenPrice(price)}` : ''}`;
}

function getRendition(windowWidth: number): string {
  if (windowWidth >= 1024) return 'u/2400/1800';
  return windowWidth >= 768 ? 'u/1600/1200' : '645/430';
}

function fromLiveListing(listing: ListingBandFragment, windowWidth: number): MapLocation | undefined {
  const { listingId, location } = listing;
  if (!listingId || !hasCoordinates(location?.coordinates)) return undefined;
  const { latitude, longitude } = location.coordinates;
  const price = listing.pricing?.price;
  const [photo] = getPhotoNames(listing);

  return {
    id: listingId,
    listingId,
    coordinates: { latitude, longitude },
    priceLabel: price ? shortenPrice(price) : 'POA',
    displayAddress: listing.displayAddress ?? '',
    description: describe('Listed', listing.pseudoFirstPublishedDate, price),
    attributes: {
      bedrooms: listing.totalBedrooms ?? 0,
      bathrooms: listing.bathrooms ?? 0,
      livingRooms: listing.livingRooms ?? 0,
      propertyType: toSentenceCase(listing.propertyType ?? ''),
      tenure: toSentenceCase(listing.tenure ?? ''),
    },
    image: photo && toPhotoAddress(photo, getRendition(windowWidth)),
    thumbnail: photo && toPhotoAddress(photo, '354/255'),
  };
}

function fromSoldHome({ uprn, address, attributes, history }: SoldHome): MapLocation | undefined {
  if (!hasCoordinates(address)) return undefined;
  const lastSale = history?.historicSales?.[0];
  const price = lastSale?.price;
  const photo = history?.historicListings
    ?.find(({ images }) => images?.length)
    ?.images?.find((image) => image?.__typename === 'HistoricImage');

  return {
    id: uprn,
    coordinates: { latitude: address.latitude, longitude: address.longitude },
    priceLabel: price ? shortenPrice(price) : 'Sold',
    displayAddress: address.fullAddress ?? '',
    description: describe('Sold', lastSale?.date, price),
    attributes: {
      bedrooms: attributes?.bedrooms ?? 0,
      bathrooms: attributes?.bathrooms ?? 0,
      livingRooms: attributes?.livingRooms ?? 0,
      propertyType: attributes?.propertyType ?? '',
      tenure: attributes?.tenure ?? '',
    },
    image: photo?.medium,
    thumbnail: photo?.thumbnail,
  };
}

/** The live listings, then the sold homes. What has no place is left out. */
export function getMapLocations(activity: Activity | undefined, windowWidth: number): MapLocation[] {
  return compact([
    ...joinPriceBands(activity).map((listing) => fromLiveListing(listing, windowWidth)),
    ...compact(activity?.propertySoldNearby).map(fromSoldHome),
  ]);
}

/** Serves only to order, so degrees will do. */
function proximityScore(from: Coordinates, to: Coordinates): number {
  return (to.longitude - from.longitude) ** 2 + (to.latitude - from.latitude) ** 2;
}

export function sortByDistanceFromHome(
  locations: MapLocation[],
  home: Coordinates | undefined,
): MapLocation[] {
  if (!home) return locations;
  return [...locations].sort(
    (a, b) => proximityScore(home, a.coordinates) - proximityScore(home, b.coordinates),
  );
}

/** Wide enough for the two nearest locations. */
export function calculateInitialDeltas([first, second]: readonly MapLocation[]): Omit<
  MapRegion,
  keyof Coordinates
> {
  function span(axis: keyof Coordinates): number {
    if (!first || !second) return DEFAULT_DELTA;
    const distance = Math.abs(first.coordinates[axis] - second.coordinates[axis]);
    return Math.max(distance + DELTA_MARGIN, DEFAULT_DELTA);
  }
  return { latitudeDelta: span('latitude'), longitudeDelta: span('longitude') };
}

export const getCoordinateKey = ({ coordinates }: MapLocation) =>
  `${coordinates.latitude},${coordinates.longitude}`;

export const groupLocationsByCoordinates = (locations: readonly MapLocation[]) =>
  groupBy(locations, getCoordinateKey);
