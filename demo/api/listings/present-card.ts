/*
 * Builds the short form of a listing that a search result shows, leaving labels, prices and
 * addresses to the sibling modules. Whether the listing has a letting decides the transaction
 * type, the available date and which of the agent's phone numbers goes out. Parts with no source,
 * such as the branch of a listing without an agent, pass on the missing value instead of an empty
 * object.
 */
import { format } from 'date-fns/format';

import { reductionOf, type Listing } from '../../world/listings';
import { branchUri, logoUrl, pictureUrl } from './addresses';
import { flagOf, highlightsOf, roomCountsOf, sizeOf, tagsOf } from './labels';
import { priceLabel, qualifierLabel, shortPriceLabel } from './prices';

/**
 * Width and height pairs. The const assertion keeps them as pairs, so both numbers are known to
 * exist when they are unpacked.
 */
const IMAGE_SIZES = [
  [354, 255],
  [645, 430],
  [1024, 768],
] as const;

/** A `SearchResultListing`, for a listing that is advertised. */
export function presentCard(listing: Listing, origin: string) {
  const { agent, letting } = listing;
  // The lead photo is kept out of the gallery: five photos give one image and four gallery names.
  // With no photos, image is undefined and the gallery is empty.
  const [photo, ...gallery] = listing.photos;
  // Used twice: for the price drop, and as the published date, which falls back to the first
  // publication when there is no reduction.
  const reduction = reductionOf(listing);

  return {
    listingId: listing.id,
    title: listing.title,
    address: listing.address,
    price: priceLabel(listing),
    priceTitle: qualifierLabel(listing),
    shortPriceTitle: shortPriceLabel(listing),
    priceDrop: reduction && { percentageChangeLabel: String(reduction.percent) },
    image: photo && {
      src: pictureUrl(origin, photo.name),
      caption: photo.caption,
      responsiveImgList: IMAGE_SIZES.map(([width, height]) => ({
        width,
        src: pictureUrl(origin, photo.name, width, height),
      })),
    },
    gallery: gallery.map(({ name }) => name),
    features: roomCountsOf(listing),
    ...sizeOf(listing),
    propertyType: listing.type,
    transactionType: letting ? 'rent' : 'sale',
    availableFrom: letting && format(letting.availableFrom, 'do MMM yyyy'),
    lastPublishedDate: (reduction?.date ?? listing.publishedAt).toISOString(),
    flag: flagOf(listing),
    tags: tagsOf(listing).map((content) => ({ content })),
    highlights: highlightsOf(listing),
    isPremium: listing.promotion === 'premium',
    branch: agent && {
      branchId: agent.branchId,
      name: agent.name,
      branchDetailsUri: branchUri(agent),
      phone: letting ? agent.lettingsPhone : agent.phone,
      logoUrl: logoUrl(origin, agent.logo),
    },
    location: { coordinates: listing.coordinates },
  };
}
