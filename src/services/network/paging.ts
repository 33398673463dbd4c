import { InMemoryCache, type ApolloCache, type FieldPolicy, type Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';
import { Kind, type FieldNode } from 'graphql';

import type { ListingSearchInput } from '@/graphql';

type Card = { listingId: string | null };
type ListingPage = {
  pagination?: { pageNumber?: number | null } | null;
  listings?: { regular: Card[] | null; featured: Card[] | null } | null;
};
type PropertyPage = {
  pageInfo?: { endCursor: string | null };
  edges?: ({ node: Reference | null } | null)[] | null;
};

/** Results shift while the user scrolls, so a further page may repeat the end of the one before. */
function appendNew<T>(held: T[] | null, further: T[] | null, keyOf: (item: T) => unknown): T[] {
  const known = new Set(held?.map(keyOf));
  return [...(held ?? []), ...(further ?? []).filter((item) => !known.has(keyOf(item)))];
}

function pageOf(path: string): number {
  return Number(/[?&]pn=(\d+)/.exec(path)?.[1] ?? 1);
}

function withoutPage(path: string): string {
  return path.replace(/([?&])pn=\d*(&|$)/, '$1').replace(/[?&]$/, '');
}

function selectedNames(field: FieldNode | null): string[] {
  const selections = field?.selectionSet?.selections ?? [];
  return selections.flatMap((node) => (node.kind === Kind.FIELD ? node.name.value : []));
}

export const listingPages: FieldPolicy<ListingPage | null> = {
  // One entry for each search, so a late page of an old search cannot land in a new one. The count and
  // the home feed ask for less of the same search and get entries of their own, or they would cut the
  // open results back to one page.
  keyArgs(args, { field }) {
    const { path, preferences }: ListingSearchInput = args?.input;
    return canonicalStringify({ path: withoutPage(path), preferences, selects: selectedNames(field) });
  },

  merge(existing, incoming, { args }) {
    const page = incoming?.pagination?.pageNumber ?? pageOf(args?.input.path);
    if (page === 1 || !existing?.listings || !incoming?.listings) return incoming;
    // A page that came twice, or was asked for before the list was loaded afresh.
    if ((existing.pagination?.pageNumber ?? 1) !== page - 1) return existing;

    const idOf = ({ listingId }: Card) => listingId;
    return {
      ...existing,
      pagination: { ...existing.pagination, ...incoming.pagination, pageNumber: page },
      listings: {
        ...existing.listings,
        regular: appendNew(existing.listings.regular, incoming.listings.regular, idOf),
        featured: appendNew(existing.listings.featured, incoming.listings.featured, idOf),
      },
    };
  },
};

/** Drops the result pages of all searches but these. Counts and the home feed have no `geoData`, and stay. */
export function evictListingPages(cache: ApolloCache, kept: readonly ListingSearchInput[]): void {
  const keptPaths = kept.map(({ path }) => JSON.stringify(withoutPage(path)));
  const hasEvicted = cache.modify({
    broadcast: false,
    fields: {
      searchListings: (held, { storeFieldName, DELETE }) =>
        held?.geoData !== undefined && !keptPaths.some((path) => storeFieldName.includes(path))
          ? DELETE
          : held,
    },
  });
  // What the cache remembers of past reads would keep every dropped listing alive.
  if (hasEvicted && cache instanceof InMemoryCache) cache.gc({ resetResultCache: true });
}

export const propertyPages: FieldPolicy<PropertyPage> = {
  keyArgs: ['input'],

  merge(existing, incoming, { args }) {
    const after = String(args?.after ?? 0);
    if (after === '0' || !existing?.edges) return incoming;
    // An error in place of a further page keeps the rows on show, as does a page that is not the next.
    if (!incoming.edges || existing.pageInfo?.endCursor !== after) return existing;

    return { ...incoming, edges: appendNew(existing.edges, incoming.edges, (edge) => edge?.node?.__ref) };
  },
};
