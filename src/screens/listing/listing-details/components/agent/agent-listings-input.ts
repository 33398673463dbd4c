import type { AgentCarouselListing } from '@/features/listing/agent-carousel';
import { compact } from '@/utils/list';

import type { AgentListing, AgentListingsResponse } from './fetch-agent-listings';

export type AgentListingsInput = { title: string | null; listings: AgentCarouselListing[] };

function getTitle({ total, transactionType }: AgentListingsResponse): string | null {
  if (!total) return null;
  const noun = total === 1 ? 'property' : 'properties';
  return `${total} ${noun} ${transactionType === 'sale' ? 'for sale' : 'to rent'}`;
}

function getAmenities(features: AgentListing['features']): AgentCarouselListing['amenities'] {
  const count = (icon: string) =>
    compact(features).findLast(({ iconId, content }) => iconId === icon && content)?.content;
  return { bedrooms: count('bed'), bathrooms: count('bath'), livingRooms: count('chair') };
}

function toCard({ listingId, image, price, title, address, features, listingUris }: AgentListing) {
  if (!price || !title || !address || !listingUris) return null;
  return {
    listingId: String(listingId),
    // The first size is too small for a card.
    image: { src: image?.responsiveImgList?.[1]?.src },
    amenities: getAmenities(features),
    price,
    title,
    address,
  };
}

export function getAgentListingsInput(response?: AgentListingsResponse | null): AgentListingsInput | null {
  if (!response) return null;
  return { title: getTitle(response), listings: compact(compact(response.listings).map(toCard)) };
}
