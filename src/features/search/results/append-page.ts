import type { SearchListingsAppQuery } from '@/graphql';
import { uniqBy } from '@/utils/list';

type Card = { listingId: string | null };

/** Results shift while the user scrolls, so a further page may repeat the end of the one before. */
const join = <T extends Card>(held: readonly T[] | null, further: readonly T[] | null) =>
  uniqBy([...(held ?? []), ...(further ?? [])], ({ listingId }) => listingId);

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
