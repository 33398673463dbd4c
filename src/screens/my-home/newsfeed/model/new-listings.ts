/*
 * Finds homes for sale that resemble the user's own and turns them into feed cards.
 * `buildSearchPath` describes one search for one radius, and the listings it brings back go
 * through `buildNewListingCards`, which removes repeats, compares type and bedrooms again, and
 * cuts to the limit. The comparison is lenient: a listing that does not state its type or size
 * stays in.
 */
import { mapListingToMobileResult, type SearchResultListing } from '@/features/listing/model';
import { compact, uniqBy } from '@/utils/list';

import { getPropertyTypeCode, type HomeKind } from '../../property-type';
import type { NewsfeedCardModel } from './types';

export const MAX_NEW_LISTINGS = 3;

function getKindInPath(propertyType: string | undefined): string {
  if (!propertyType) return 'property';
  return getPropertyTypeCode(propertyType) === 'F' ? 'flats' : 'houses';
}

/** Homes for sale around a postcode that are like the given one, newest first. */
export function buildSearchPath(
  postcode: string,
  radius: number,
  { propertyType, bedrooms }: HomeKind,
): string {
  // Three bedrooms ask for 2 to 4, and one asks for 1 to 2 because the minimum is held at 1. With
  // 0 or unknown bedrooms both limits are left out.
  const query = new URLSearchParams({
    ...(bedrooms ? { beds_min: `${Math.max(1, bedrooms - 1)}`, beds_max: `${bedrooms + 1}` } : undefined),
    q: postcode.toUpperCase(),
    radius: `${radius}`,
    results_sort: 'newest_listings',
    page_size: `${MAX_NEW_LISTINGS}`,
    search_source: 'for-sale',
  });
  return `/for-sale/${getKindInPath(propertyType)}/${postcode.toLowerCase().replace(/\s+/g, '-')}/?${query}`;
}

/** Houses of any kind match each other. A type without a code matches only its own name. */
export function matchesPropertyType(homeType: string, listingType?: string | null): boolean {
  if (!listingType) return true;
  const home = getPropertyTypeCode(homeType);
  const listing = getPropertyTypeCode(listingType);
  if (!home) return homeType.trim().toLowerCase() === listingType.trim().toLowerCase();
  return listing !== undefined && (home === 'F') === (listing === 'F');
}

/** A wider search finds the listings of the narrower one again. */
export function getDistinctListings(listings: readonly SearchResultListing[]): SearchResultListing[] {
  // `filter` runs on the id itself, so a listing with an empty id gets no card.
  return uniqBy(listings, ({ listingId }) => listingId).filter(({ listingId }) => listingId);
}

function isLikeHome(listing: SearchResultListing, { propertyType, bedrooms }: HomeKind): boolean {
  if (!propertyType) return true;
  const beds = compact(listing.features).find(({ iconId }) => iconId === 'bed')?.content;
  // The search sets no limits for a home with 0 bedrooms, so this check alone keeps listings of
  // two or more out of its feed.
  const hasOtherSize = bedrooms !== undefined && typeof beds === 'number' && Math.abs(beds - bedrooms) > 1;
  return !hasOtherSize && matchesPropertyType(propertyType, listing.propertyType);
}

function buildNewListingCard(listing: SearchResultListing): NewsfeedCardModel<'new_listing'> {
  const { listingId, imageUris, address, pricing, attributes, agent, lastPublishedDate } =
    mapListingToMobileResult(listing);
  // Without a publishing date the listing counts as new this moment, which keeps it in the feed
  // and near its top.
  return {
    type: 'new_listing',
    publishDate: lastPublishedDate || new Date().toISOString(),
    listingId,
    imageUris,
    address,
    priceLabel: pricing.label,
    bedrooms: attributes.bedrooms ?? 0,
    bathrooms: attributes.bathrooms ?? 0,
    livingRooms: attributes.livingRooms ?? 0,
    agentLogoUri: agent.logoUri || undefined,
    propertyType: listing.propertyType,
  };
}

export function buildNewListingCards(found: readonly SearchResultListing[], home: HomeKind) {
  // The limit comes after the filter, so that unlike homes do not use up the three places.
  return getDistinctListings(found)
    .filter((listing) => isLikeHome(listing, home))
    .slice(0, MAX_NEW_LISTINGS)
    .map(buildNewListingCard);
}
