import { memo } from 'react';

import { ListingCardInner } from '@/features/listing/card';
import type { ListingItem } from '@/features/listing/model';
import { openAbove, SCREEN, useAppNavigation } from '@/navigation';

/** An agent's listings count their rooms in texts, similar listings in numbers. */
type RoomCount = number | string | null;

export type AgentCarouselListing = {
  listingId: string;
  image: { src?: string | null };
  price: string;
  amenities: { bedrooms?: RoomCount; bathrooms?: RoomCount; livingRooms?: RoomCount };
  title?: string | null;
  address: string;
};

const CARD_WIDTH = 225;
const NO_AGENT = { logoUri: '', branchId: '', branchName: '', phone: '', isDeveloper: false };

const toCount = (count: RoomCount | undefined) => (count == null || count === '' ? undefined : Number(count));

function toListingItem({
  listingId,
  image,
  price,
  amenities,
  title,
  address,
}: AgentCarouselListing): ListingItem {
  return {
    listingId,
    address,
    title: title ?? '',
    imageUris: image.src ? [image.src] : [],
    attributes: {
      bedrooms: toCount(amenities.bedrooms),
      bathrooms: toCount(amenities.bathrooms),
      livingRooms: toCount(amenities.livingRooms),
    },
    pricing: { qualifier: '', qualifierLabel: '', label: price },
    agent: NO_AGENT,
    tags: [],
    isExpired: false,
  };
}

export const AgentListingCardContainer = memo(function AgentListingCardContainer(item: AgentCarouselListing) {
  const navigation = useAppNavigation();
  const { listingId } = item;

  return (
    <ListingCardInner
      testID={`agent-listing-card-${listingId}`}
      listing={toListingItem(item)}
      form="suggestion"
      width={CARD_WIDTH}
      handlePressListing={() => openAbove(navigation, SCREEN.LISTING_DETAILS, { listingId })}
    />
  );
});
