import {
  PublicationStatus,
  type SearchListingsHomepageQuery,
  type SearchResultsListingFragment,
} from '@/graphql';
import { compact } from '@/utils/list';

import { toPhotoAddress } from './image-addresses';
import type { ListingItem, RoomCounts, SemanticKeywordsMatch } from './listing-item';
import type { Sparse } from './sparse';

type FeedLists = NonNullable<SearchListingsHomepageQuery['searchListings']>['listings'];
type FeedListing = NonNullable<NonNullable<FeedLists>['regular']>[number];

/** The card record of the API's searches, whichever of its fields a document asks for. */
export type SearchResultListing = Sparse<FeedListing> & {
  semanticKeywordsMatch?: SemanticKeywordsMatch | null;
};

const ROOM_BY_ICON: ReadonlyMap<unknown, keyof RoomCounts> = new Map([
  ['bed', 'bedrooms'],
  ['bath', 'bathrooms'],
  ['chair', 'livingRooms'],
]);

function extractRoomCounts(
  features?: Sparse<SearchResultsListingFragment['features']> | null,
): Required<RoomCounts> {
  const counts = { bedrooms: 0, bathrooms: 0, livingRooms: 0 };
  for (const { iconId, content } of features ?? []) {
    const room = ROOM_BY_ICON.get(iconId);
    if (room) counts[room] = content ?? 0;
  }
  return counts;
}

function getHighlightsFromListing({ highlights }: SearchResultListing): string[] {
  return compact(highlights)
    .map(({ label }) => label)
    .filter((label) => typeof label === 'string');
}

export function getMobileImageURIsFromGallery(gallery: unknown): string[] {
  if (!Array.isArray(gallery)) return [];
  return gallery
    .filter((entry): entry is string => typeof entry === 'string')
    .map((entry) => toPhotoAddress(entry, '645/430'));
}

function getMobilePriceFromListing({ price, priceTitle }: SearchResultListing): ListingItem['pricing'] {
  return {
    value: price ? parseFloat(price.replace(/[^\d.]/g, '')) : 0,
    qualifier: priceTitle ?? '',
    qualifierLabel: '',
    label: price ?? '',
  };
}

function getLocation({ location }: SearchResultListing): ListingItem['location'] {
  const { latitude, longitude } = location?.coordinates ?? {};
  return latitude == null || longitude == null ? undefined : { coordinates: { latitude, longitude } };
}

export function mapListingToMobileResult(listing: SearchResultListing): ListingItem {
  const { branch, image } = listing;
  const gallery = getMobileImageURIsFromGallery(listing.gallery);

  return {
    type: 'listing',
    listingId: listing.listingId ?? '',
    title: listing.title ?? '',
    address: listing.address ?? '',
    imageUris: image?.src ? [image.src, ...gallery] : gallery,
    agent: {
      logoUri: branch?.logoUrl ?? '',
      branchId: String(branch?.branchId ?? ''),
      branchName: branch?.name ?? '',
      phone: branch?.phone ?? '',
      isDeveloper: false,
    },
    attributes: extractRoomCounts(listing.features),
    pricing: getMobilePriceFromListing(listing),
    tags: compact(listing.tags).map(({ content }) => ({ label: content ?? '' })),
    isExpired: false,
    flag: listing.flag,
    isFeatured: Boolean(listing.featuredType),
    featuredType: listing.featuredType ?? undefined,
    isPremium: listing.isPremium ?? false,
    highlights: getHighlightsFromListing(listing),
    availableFrom: listing.availableFrom ?? undefined,
    publicationStatus: PublicationStatus.Live,
    priceDropLabel: listing.priceDrop?.percentageChangeLabel ?? null,
    shortPriceTitle: listing.shortPriceTitle ?? '',
    lastPublishedDate: listing.lastPublishedDate ?? '',
    location: getLocation(listing),
    semanticKeywordsMatch: listing.semanticKeywordsMatch ?? null,
    sizeSqft: listing.sizeSqft ?? null,
    sizeSource: listing.sizeSource ?? null,
    transactionType: listing.transactionType ?? null,
  };
}
