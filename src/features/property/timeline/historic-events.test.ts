import { getChangeText, getHistoricEvents, getTiles } from './historic-events';

test('newest first, a listing ahead of that day’s sale, and the undated last', () => {
  const events = getHistoricEvents({
    historicListings: [
      { date: 'soon', price: 1 },
      { date: '2020-05-01', price: 2 },
    ],
    historicSales: [
      { date: null, price: 3 },
      { date: '2020-05-01', price: 4 },
      { date: '2023-01-09', price: 5 },
    ],
  });
  expect(events.map(({ type, price }) => `${type} ${price}`)).toEqual([
    'sale 5',
    'listing 2',
    'sale 4',
    'listing 1',
    'sale 3',
  ]);
});

test.each([
  [25_000, 9.5, '+ £25,000 (10%)'],
  [-25_000, -9.5, '- £25,000 (-9%)'],
  [-500, -0.4, '- £500 (0%)'],
  [0, 3, undefined],
  [500, null, undefined],
])('a change of %d, or %s percent, reads %s', (numericChange, percentageChange, text) => {
  expect(getChangeText({ numericChange, percentageChange })).toBe(text);
});

const pictures = (name: string, length: number) =>
  Array.from({ length }, (_, index) => {
    const uri = `${name}${index}`;
    return { __typename: 'HistoricImage' as const, thumbnail: uri, medium: uri, large: uri };
  });

test.each([
  { plans: 1, photos: 5, isTablet: false, tiles: '1, 2+3' },
  { plans: 2, photos: 1, isTablet: false, tiles: '2' },
  { plans: 0, photos: 3, isTablet: false, tiles: '0, 1, 2' },
  { plans: 0, photos: 4, isTablet: false, tiles: '0, 1, 2+1' },
  { plans: 1, photos: 5, isTablet: true, tiles: '1, 2, 3+2' },
])(
  '$plans plans and $photos photos (tablet: $isTablet) open at $tiles, and all can be seen',
  ({ plans, photos, isTablet, tiles }) => {
    const listing = { floorplans: pictures('plan', plans), images: pictures('photo', photos) };
    const shown = getTiles(listing, isTablet);
    expect(shown.uris).toEqual([...listing.floorplans, ...listing.images].map(({ large }) => large));
    expect(
      shown.photos.map(({ index, further }) => `${index}${further ? `+${further}` : ''}`).join(', '),
    ).toBe(tiles);
    expect(shown.photos.map(({ index }) => shown.uris[index])).toEqual(
      shown.photos.map(({ thumbnail }) => thumbnail),
    );
  },
);
