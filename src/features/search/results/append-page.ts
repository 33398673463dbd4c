import type { SearchListingsAppQuery, SearchListingsByIdsQuery } from '@/graphql';
import { compact, uniqBy } from '@/utils/list';

type Card = { listingId: string | null };

/** Results shift while the user scrolls, so a further page may repeat the end of the one before. */
const join = <T extends Card>(held: readonly T[] | null, further: readonly T[] | null) =>
  uniqBy([...(held ?? []), ...(further ?? [])], ({ listingId }) => listingId);

/** Brings the homes that were asked for up to date, each in its place. Those that are offered no more leave. */
export function renewCards(
  answer: SearchListingsAppQuery,
  asked: ReadonlySet<string | null>,
  cards: SearchListingsByIdsQuery['searchListingsByIds'],
): SearchListingsAppQuery {
  const { searchListings } = answer;
  if (!searchListings?.listings || !cards?.length) return answer;

  const newCards = new Map(compact(cards).map((card) => [card.listingId, card]));
  const renew = <T extends Card & { featuredType: string | null }>(held: readonly T[] | null) =>
    held &&
    held.flatMap((card) => {
      if (!asked.has(card.listingId)) return card;
      const newCard = newCards.get(card.listingId);
      // `featuredType` stays, as it belongs to the search that found the home.
      return newCard ? { ...card, ...newCard, featuredType: card.featuredType } : [];
    });
  const { regular, featured } = searchListings.listings;
  const listings = { regular: renew(regular), featured: renew(featured) };
  return {
    ...answer,
    searchListings: { ...searchListings, listings: { ...searchListings.listings, ...listings } },
  };
}

/** Adds a further page to the answer. One that the answer has already, or isn't ready for, changes nothing. */
export function appendPage(
  answer: SearchListingsAppQuery,
  further: SearchListingsAppQuery,
  page: number,
): SearchListingsAppQuery {
  const held = answer.searchListings;
  const next = further.searchListings;
  if (!held?.listings || !next?.listings) return answer;
  const lastPage = held.pagination?.pageNumber ?? 1;
  if (page !== lastPage + 1) return answer;

  const pagination = next.pagination ?? held.pagination;
  return {
    ...answer,
    searchListings: {
      ...held,
      pagination: pagination && { ...pagination, pageNumber: page },
      listings: {
        ...held.listings,
        regular: join(held.listings.regular, next.listings.regular),
        featured: join(held.listings.featured, next.listings.featured),
      },
    },
  };
}
