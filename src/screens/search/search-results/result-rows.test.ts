import { mapListingToMobileResult } from '@/features/listing/model';

import { buildRows, getCombinedListings, hasNextPage } from './result-rows';

const run = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, n) => `R${from + n}`);
const listingsOf = (ids: string[]) => ids.map((listingId) => mapListingToMobileResult({ listingId }));

test.each([
  ['one leads each run of 25', run(0, 29), ['F0', 'F1', 'F2'], ['F0', ...run(0, 24), 'F1', ...run(25, 29)]],
  ['later runs may go without', run(0, 25), ['F0'], ['F0', ...run(0, 25)]],
  ['none shows without regular listings', [], ['F0'], []],
  ['one that is also regular shows once', ['R0', 'F0', 'R1', 'R0'], ['F0'], ['F0', 'R0', 'R1']],
  [
    'a repeated one takes no second place',
    run(0, 25),
    ['F0', 'F0', 'F1'],
    ['F0', ...run(0, 24), 'F1', 'R25'],
  ],
])('featured listings: %s', (_name, regular, featured, expected) => {
  const combined = getCombinedListings(listingsOf(regular), listingsOf(featured));

  expect(combined.map(({ listingId }) => listingId)).toEqual(expected);
});

test('a searched listing is its own row', () => {
  const listings = listingsOf(['R0']);

  expect(buildRows(listings)[0]).toBe(listings[0]);
});

test.each([
  [52, 2, false],
  [53, 2, true],
  [53, 3, false],
  [0, 1, false],
])('%i results after page %i have a next page: %s', (totalResults, pageNumber, expected) => {
  expect(hasNextPage({ totalResults, pageNumber, totalResultsWasLimited: false })).toBe(expected);
});
