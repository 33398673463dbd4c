import { mapListingToMobileResult } from '@/features/listing/model';

import { toFeedListing, type FeedAttribution, type FeedListing } from './feed-item';
import {
  allocateWeighting,
  combineListingSources,
  followListings,
  insertAtPacedIntervals,
  insertAtStableRandomPositions,
} from './placement';

const named = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ listingId: `${prefix}${index + 1}` }));
const ids = (items: { listingId: string }[]) => items.map(({ listingId }) => listingId);

test.each([
  [0, []],
  [1, [40]],
  [2, [27, 13]],
  [3, [20, 13, 7]],
  [4, [16, 12, 8, 4]],
  [5, [13, 11, 8, 5, 3]],
])('%i lists share 40 as %j', (n, shares) => {
  expect(allocateWeighting(n, 40)).toEqual(shares);
});

test('an extra’s place follows from the seed, its id and the length so far', () => {
  // 2 * 31 + 97 = 159, which leaves 3 of 4; 160 leaves 0 of 5.
  const placed = insertAtStableRandomPositions(named('B', 3), [{ listingId: 'a' }, { listingId: 'b' }], 2);
  expect(ids(placed)).toEqual(['b', 'B1', 'B2', 'B3', 'a']);
});

test('every ten rows get one of each paced list, and the rest comes last', () => {
  const rows = ids(insertAtPacedIntervals(named('B', 30), [named('P', 2), named('D', 5)], 10));
  const extras = (from: number, to: number) => rows.slice(from, to).filter((id) => !id.startsWith('B'));

  expect(
    [extras(0, 10), extras(10, 20), extras(20, 30), extras(30, 36), rows.slice(36)].map((run) => run.sort()),
  ).toEqual([['D1', 'P1'], ['D2', 'P2'], ['D3'], ['D4'], ['D5']]);
  expect(rows.filter((id) => id.startsWith('B'))).toEqual(ids(named('B', 30)));
});

test('a home shows once, for its weightiest reason, and new homes go by date', () => {
  const home = (listingId: string, attribution: FeedAttribution, lastPublishedDate = '') =>
    toFeedListing(mapListingToMobileResult({ listingId, lastPublishedDate }), attribution);
  const bySearch = (source: string) => ({ sourceType: 'saved_search', source }) as const;

  const feed = combineListingSources([
    [
      home('undated', bySearch('A')),
      home('twice', bySearch('A'), '2026-01-01'),
      home('reduced', bySearch('A')),
      home('newest', bySearch('B'), '2026-02-01'),
      home('twice', bySearch('B'), '2026-01-01'),
    ],
    [home('liked', { sourceType: 'recommended_property' })],
    [home('liked', { sourceType: 'previously_saved' })],
    [home('reduced', { sourceType: 'price_drop' })],
  ]);

  expect(feed).toHaveLength(5);
  expect(
    Object.fromEntries(feed.map(({ listingId, attribution }) => [listingId, attribution])),
  ).toMatchObject({
    twice: bySearch('B'),
    reduced: { sourceType: 'price_drop' },
    liked: { sourceType: 'previously_saved' },
  });
  expect(ids(feed.filter(({ attribution }) => attribution.source))).toEqual(['newest', 'twice', 'undated']);
});

test.each([
  ['keep their order, and new ones follow the same home', 'abcd', 'xbycadz', [], 'xabycdz'],
  ['leave once they are gone', 'abc', 'ca', [], 'ac'],
  ['stay while their source cannot be asked', 'abc', 'ca', ['saved_search'], 'abc'],
] as const)('the homes of a feed that is read %s', (_, held, now, unasked, expected) => {
  const toListings = (letters: string) =>
    [...letters].map(
      (listingId) => ({ listingId, attribution: { sourceType: 'saved_search' } }) as FeedListing,
    );
  const latest = toListings(now);
  const shown = followListings(toListings(held), latest, unasked);
  expect(ids(shown).join('')).toBe(expected);
  // Its price may have changed, or the reason for which it is shown.
  for (const listing of latest)
    expect(shown.find(({ listingId }) => listingId === listing.listingId)).toBe(listing);
});
