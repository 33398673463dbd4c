import type { FieldPolicy, Reference } from '@apollo/client';

import { uniqBy } from '@/utils/list';

type PropertyPage = {
  pageInfo?: { endCursor: string | null; hasNextPage?: boolean };
  edges?: ({ node: Reference | null } | null)[] | null;
};

type Rows = NonNullable<PropertyPage['edges']>;

/** Results shift while the user scrolls, so a further page may repeat the end of the one before. */
const joinRows = (rows: Rows, further: Rows) => uniqBy([...rows, ...further], (edge) => edge?.node?.__ref);

/** Joins the further pages of sold properties to the first. */
export const propertyPages: FieldPolicy<PropertyPage | undefined, PropertyPage> = {
  keyArgs: ['input'],

  merge(existing, incoming, { args }) {
    const after = String(args?.after ?? 0);
    // A search that has been left keeps no rows, and its late page must not pass for the first.
    if (!existing?.edges) return after === '0' ? incoming : existing;
    // An error in place of a page keeps the rows on show.
    if (!incoming.edges) return existing;
    // A first page that is asked for again takes the place of the old one, and leaves those below it to be read.
    if (after === '0') {
      const renewed = new Set(incoming.edges.map((edge) => edge?.node?.__ref));
      const end = existing.edges.findLastIndex((edge) => renewed.has(edge?.node?.__ref));
      const further = existing.edges.slice(end + 1);
      const keepsFurther = end >= 0 && further.length > 0 && incoming.pageInfo?.hasNextPage;
      if (!keepsFurther) return incoming;
      return { ...incoming, pageInfo: existing.pageInfo, edges: joinRows(incoming.edges, further) };
    }
    if (existing.pageInfo?.endCursor !== after) return existing;

    return { ...incoming, edges: joinRows(existing.edges, incoming.edges) };
  },
};
