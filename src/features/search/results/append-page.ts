import type { SearchListingsAppQuery } from '@/graphql';
import { uniqBy } from '@/utils/list';

type Card = { listingId: string | null };

/** Results shift while the user scrolls, so a further page may repeat the end of the one before. */
const join = <T extends Card>(held: readonly T[] | null, further: readonly T[] | null) =>
  uniqBy([...(held ?? []), ...(further ?? [])], ({ listingId }) => listingId);

/** Brings the homes that are held up to date. Each keeps its place, and one that is on the page no more stays as it was. */
export function renewPage(
  answer: SearchListingsAppQuery,
  page: SearchListingsAppQuery,
): SearchListingsAppQuery {
  const { listings: held } = answer.searchListings ?? {};
  const { listings: now } = page.searchListings ?? {};
  if (!answer.searchListings || !held || !now) return answer;

  const renew = <T extends Card>(cards: readonly T[] | null, newer: readonly T[] | null) => {
    const byId = new Map(newer?.map((card) => [card.listingId, card]));
    return cards && cards.map((card) => byId.get(card.listingId) ?? card);
  };
  const listings = {
    ...held,
    regular: renew(held.regular, now.regular),
    featured: renew(held.featured, now.featured),
    extended: renew(held.extended, now.extended),
  };
  return { ...answer, searchListings: { ...answer.searchListings, listings } };
}

/** Adds a further page to the answer. One that the answer has already, or isn't ready for, changes nothing. */
export function appendPage(
  answer: SearchListingsAppQuery,
  further: SearchListingsAppQuery,
  page: number,
): SearchListingsAppQuery {
  const [held, next] = [answer.searchListings, further.searchListings];
  if (!held?.listings || !next?.listings || (held.pagination?.pageNumber ?? 1) !== page - 1) return answer;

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
