import { buildShortPriceTitle, getMarketStatus, getMarketStatusText, type LastSale } from './market-status';

test.each([
  [12_345_678, '£12.3m'],
  [9_999_999, '£10m'],
  [1_234_567, '£1.25m'],
  [1_025_000, '£1.05m'],
  [1_020_000, '£1m'],
  [999_999, '£1000k'],
  [999_499, '£999k'],
  [99_999, '£100k'],
  [12_345, '£12.35k'],
  [10_005, '£10.01k'],
  [9999, '£9999'],
  [999.5, '£1000'],
  [null, undefined],
])('%s is %s on a pin', (price, title) => {
  expect(buildShortPriceTitle(price)).toBe(title);
});

describe('in June 2026', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
  afterEach(() => jest.useRealTimers());

  test.each<[LastSale, string, string]>([
    [{ date: '2022-07-15' }, 'sold', 'Sold Jul 2022 for'],
    [{ date: '2022-06-15' }, 'offMarket', 'Last sold Jun 2022'],
    [{ date: null }, 'offMarket', 'No sold data'],
    [{ date: 'last spring' }, 'offMarket', 'No sold data'],
    [null, 'noHistory', 'No sold data'],
    [{ price: 1 }, 'offMarket', 'Last sold'],
    [undefined, 'noHistory', 'Can’t load last sale'],
  ])('a last sale of %j is %s: "%s"', (sale, status, text) => {
    expect([getMarketStatus(false, sale), getMarketStatusText(false, sale)]).toEqual([status, text]);
  });
});
