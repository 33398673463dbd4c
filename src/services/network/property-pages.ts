import type { FieldPolicy, Reference } from '@apollo/client';

import { uniqBy } from '@/utils/list';

type PropertyPage = {
  pageInfo?: { endCursor: string | null };
  edges?: ({ node: Reference | null } | null)[] | null;
};

/** Joins the further pages of sold properties to the first. */
export const propertyPages: FieldPolicy<PropertyPage | undefined, PropertyPage> = {
  keyArgs: ['input'],

  merge(existing, incoming, { args }) {
    const after = String(args?.after ?? 0);
    if (after === '0') return incoming;
    // An error in place of a further page keeps the rows on show, as does a page that is not the next. A search that
    // has been left keeps none, and its late page must not pass for the first.
    if (!existing?.edges || !incoming.edges || existing.pageInfo?.endCursor !== after) return existing;

    // Results shift while the user scrolls, so a further page may repeat the end of the one before.
    return {
      ...incoming,
      edges: uniqBy([...existing.edges, ...incoming.edges], (edge) => edge?.node?.__ref),
    };
  },
};
