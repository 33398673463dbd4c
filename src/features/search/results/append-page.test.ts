import { SEARCH_LISTINGS_QUERY, type SearchListingsAppQuery } from '@/graphql';
import { sampleAnswer } from '@test/sample-answers';

import { appendPage } from './append-page';

function pageOf(pageNumber: number, ids: string) {
  const regular = [...ids].map((listingId) => ({ listingId }));
  const listings = { regular, featured: [{ listingId: String(pageNumber), featuredType: 'premium' }] };
  const searchListings = { pagination: { pageNumber }, listings };
  return sampleAnswer(SEARCH_LISTINGS_QUERY, { searchListings }) as SearchListingsAppQuery;
}

function describe({ searchListings }: SearchListingsAppQuery) {
  const idsOf = (list: readonly { listingId: string | null }[] | null | undefined) =>
    list?.map(({ listingId }) => listingId).join('');
  const { regular, featured } = searchListings?.listings ?? {};
  return `${idsOf(regular)}, featured ${idsOf(featured)}, page ${searchListings?.pagination?.pageNumber}`;
}

test.each<[string, [number, string][], string]>([
  [
    'are joined',
    [
      [2, 'cd'],
      [3, 'e'],
    ],
    'abcde, featured 123, page 3',
  ],
  ['repeat no listing', [[2, 'bc']], 'abc, featured 12, page 2'],
  [
    'count once',
    [
      [2, 'cd'],
      [2, 'xy'],
    ],
    'abcd, featured 12, page 2',
  ],
  ['come in turn', [[3, 'xy']], 'ab, featured 1, page 1'],
])('further pages %s', (_, further, expected) => {
  const joined = further.reduce(
    (answer, [page, ids]) => appendPage(answer, pageOf(page, ids), page),
    pageOf(1, 'ab'),
  );
  expect(describe(joined)).toBe(expected);
});
