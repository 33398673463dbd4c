import type { FieldPolicy, Reference } from '@apollo/client';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT as PAGE_SIZE } from '@/config';
import { uniqBy } from '@/utils/list';

type Page = { total: number; items: readonly Reference[] };
type Answer = { total: number; items?: readonly Reference[] | null };

const join = (items: readonly Reference[], further: readonly Reference[]) =>
  uniqBy([...items, ...further], ({ __ref }) => __ref);

/** Joins the pages of tracked homes. */
export const trackedPages: FieldPolicy<Page | undefined, Answer | null> = {
  merge(held, answer, { args, readField }) {
    // A user who tracks no home may have no list, which is null then. One that has failed is undefined.
    const { total, items: list } = answer ?? { total: 0, items: null };
    if (list === undefined) throw new Error('The list of tracked homes has failed');
    const listed = list ?? [];
    // A home that the API no longer knows has no record to show. It counts in the server's total all the same.
    const known = listed.filter((item) => readField('property', item) !== null);
    const goneCount = listed.length - known.length;
    const isWholeList = listed.length >= total;
    const page = {
      __typename: 'UserTrackedProperties',
      ...answer,
      total: isWholeList ? known.length : total,
      items: known,
    };
    const { offset = 0, limit = PAGE_SIZE } = args ?? {};
    if (offset === 0) {
      // The first page alone begins the list anew. A renewal asks for more than that, and a page that was loaded
      // meanwhile stays below.
      const further = limit > PAGE_SIZE ? held?.items.slice(limit - goneCount) : undefined;
      return { ...page, items: join(page.items, further ?? []) };
    }
    // The list that this page continues may have been replaced.
    if (!held || held.items.length !== offset) return held;

    const items = join(held.items, page.items);
    const newCount = items.length - offset;
    // The server may announce more than it has. An empty page ends the list, and so does a last page that is short.
    const isShortLastPage = offset + limit >= held.total && newCount < limit;
    const isEnd = newCount === 0 || isShortLastPage;
    return { ...held, items, total: isEnd ? Math.min(items.length, held.total) : held.total };
  },
};
