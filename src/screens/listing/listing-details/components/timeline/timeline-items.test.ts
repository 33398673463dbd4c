/*
 * Checks how price changes, sales and earlier listings become one list of timeline items.
 * `itemsOf` feeds partial data to `getTimelineItems`, and each test looks at one concern: order
 * and repeats, events left out, arrows and percentages, or rooms and photos.
 */
import { getItemKey, getTimelineItems } from './timeline-items';

/**
 * Read off the function's signature, as the module does not export these two types.
 */
type Sources = Parameters<typeof getTimelineItems>;

const change = (priceChangeDate: string | null, priceLabel: string, flags = {}) => ({
  priceChangeDate,
  priceLabel,
  priceChangeLabel: '£5,000',
  percentageChangeLabel: '1',
  ...flags,
});

const itemsOf = (priceHistory: object | null, history?: object) =>
  getTimelineItems(priceHistory as Sources[0], history as Sources[1]);

test('months run backwards, days play no part, and of two repeats the first stays', () => {
  const items = itemsOf(
    {
      priceChanges: [
        change('2024-04-02', '£95,000'),
        change('2024-04-20', '£95,000'),
        change('2025-01-09', '£90,000'),
      ],
      firstPublished: { firstPublishedDate: '2024-04-10', priceLabel: '£100,000' },
    },
    {
      historicSales: [
        { date: '2019-12-15', price: 70_000 },
        { date: '2024-04-28', price: 80_000 },
      ],
      historicListings: [{ date: '2024-04-29', price: 100_000, attributes: { bedrooms: 2 } }],
    },
  );

  // The two £95,000 reductions of April 2024 share a key, so one is left. The sale of 28 April
  // stays below the earlier days of its month, since only months are compared.
  expect(items.map(getItemKey)).toEqual([
    'January 2025-Reduced-£90,000',
    'April 2024-Reduced-£95,000',
    'April 2024-Listed-£100,000',
    'April 2024-Sold-£80,000',
    'December 2019-Sold-£70,000',
  ]);
  // The first publication was kept, and it has no rooms; the repeat with two bedrooms was dropped.
  expect(items[2]?.amenities).toBeUndefined();
});

test('an event without a readable date or a price is left out', () => {
  // The date is readable, so the price of 0 alone must exclude these.
  const unpriced = [{ date: '2020-05-15', price: 0 }];

  expect(
    itemsOf(
      { priceChanges: [change(null, '£1'), change('soon', '£2')], firstPublished: { priceLabel: '£3' } },
      { historicSales: unpriced, historicListings: unpriced },
    ),
  ).toEqual([]);
});

// With both flags set, the type follows the increase and the arrow follows the drop.
test.each([
  [{ isPriceIncrease: true }, 'Increased', 'arrowUp'],
  [{ isPriceDrop: true }, 'Reduced', 'arrowDown'],
  [{ isPriceIncrease: true, isPriceDrop: true }, 'Increased', 'arrowDown'],
  [{}, 'Reduced', undefined],
])('a price change with %j', (flags, type, icon) => {
  expect(itemsOf({ priceChanges: [change('2024-04-15', '£1', flags)] })).toMatchObject([
    { type, change: { icon, price: '£5,000', percentage: '(1%)' } },
  ]);
});

// For -2.25, 22.5 tenths round to 23 and the sign returns, giving -2.3.
test.each([
  [12_000, 12.345, { icon: 'arrowUp', price: '£12,000', percentage: '(12.3%)' }],
  [-3000, -2.25, { icon: 'arrowDown', price: '-£3,000', percentage: '(-2.3%)' }],
  [900_000, 1250, { icon: 'arrowUp', price: '£900,000', percentage: '(1,250%)' }],
  [0, 0, {}],
])('a sale that differs by %d', (numericChange, percentageChange, expected) => {
  const [sale] = itemsOf(null, {
    historicSales: [{ date: '2020-05-15', price: 1, numericChange, percentageChange }],
  });
  // `toEqual` ignores undefined fields, so `{}` matches a change with nothing to show.
  expect(sale?.change).toEqual(expected);
});

test('an earlier listing counts its rooms, and the photos after each one', () => {
  const images = ['a', 'b', 'c'].map((name) => ({ thumbnail: `small/${name}`, large: `large/${name}` }));
  const attributes = { bedrooms: 1, bathrooms: 2, livingRooms: 0 };

  const [item] = itemsOf(null, { historicListings: [{ date: '2020-05-15', price: 1, attributes, images }] });

  expect(item?.amenities?.map(({ text }) => text)).toEqual(['1 bed', '2 baths']);
  expect(item?.images).toEqual({
    thumbnail: [{ src: 'small/a', text: '+2' }, { src: 'small/b', text: '+1' }, { src: 'small/c' }],
    gallery: [{ src: 'large/a' }, { src: 'large/b' }, { src: 'large/c' }],
  });
});
