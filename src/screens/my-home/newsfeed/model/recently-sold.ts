/*
 * Picks recently sold or reserved homes that resemble the user's own and turns them into cards.
 * Listings are first compared by type and bedrooms, then those without an id, status or photo fall
 * away, and the newest three remain. `formatLifeCycleStatus` turns the status kept on a card into
 * words.
 */
import { getMobileImageURIsFromGallery } from '@/features/listing/model';
import type { ListingBandFragment } from '@/graphql';
import { formatPrice } from '@/utils/format';
import { compact } from '@/utils/list';
import { capitalise } from '@/utils/text';

import { getPhotoNames } from '../../nearby-listings';
import type { HomeKind } from '../../property-type';
import { newestFirst } from './dates';
import type { NewsfeedCardModel } from './types';

const MAX_RECENTLY_SOLD = 3;

function getHouseOrFlat(propertyType: string | null) {
  // Houses are tested first, so a text that names both kinds counts as a house. Undefined means
  // neither was recognised, and `isLikeHome` then does not compare the types.
  if (/house|bungalow|cottage|villa|detached|terraced/i.test(propertyType ?? '')) return 'house';
  return /flat|apartment|maisonette|studio/i.test(propertyType ?? '') ? 'flat' : undefined;
}

/** What is not known is no reason to leave a listing out. */
function isLikeHome({ propertyType, totalBedrooms }: ListingBandFragment, type: string, bedrooms?: number) {
  const home = getHouseOrFlat(type);
  const listing = getHouseOrFlat(propertyType);
  if (home && listing && home !== listing) return false;
  return bedrooms === undefined || totalBedrooms === null || Math.abs(totalBedrooms - bedrooms) <= 1;
}

function toCard(listing: ListingBandFragment): NewsfeedCardModel<'recently_sold'> | undefined {
  const { listingId, lifeCycleStatus, pricing, propertyType } = listing;
  const imageUris = getMobileImageURIsFromGallery(getPhotoNames(listing));
  // A listing still for sale has no place among the sold ones, and a card is not made without a
  // photo.
  if (!listingId || !lifeCycleStatus || lifeCycleStatus === 'for_sale' || imageUris.length === 0)
    return undefined;

  return {
    type: 'recently_sold',
    publishDate: listing.pseudoFirstPublishedDate || new Date().toISOString(),
    listingId,
    imageUris,
    priceLabel: pricing?.price ? formatPrice(pricing.price) : 'Price not available',
    address: listing.displayAddress || 'Address not available',
    bedrooms: listing.totalBedrooms ?? 0,
    bathrooms: listing.bathrooms ?? 0,
    livingRooms: listing.livingRooms ?? 0,
    propertyType,
    lifeCycleStatus,
  };
}

export function buildRecentlySoldCards(
  listings: readonly ListingBandFragment[],
  { propertyType, bedrooms }: HomeKind,
): NewsfeedCardModel<'recently_sold'>[] {
  // Without the home's type there is nothing to compare with, so the feed shows no sold homes at
  // all.
  if (!propertyType) return [];
  const similar = listings.filter((listing) => isLikeHome(listing, propertyType, bedrooms));
  const cards = compact(similar.map(toCard));
  // Cutting comes last: listings that `toCard` rejects take no place, and the three kept are the
  // newest rather than the first received.
  return newestFirst(cards, ({ publishDate }) => publishDate).slice(0, MAX_RECENTLY_SOLD);
}

export function formatLifeCycleStatus(status: string): string {
  if (status === 'sale_under_offer') return 'Under offer';
  // Underscores part the words: `sold` is one word, and a part `sstc` reads "Sold STC".
  const words = status.toLowerCase().split('_');
  return words.map((word) => (word === 'sstc' ? 'Sold STC' : capitalise(word))).join(' ');
}
