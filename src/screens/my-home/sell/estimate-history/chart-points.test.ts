import { createDataPoints, createMaxDomain, createMinDomain } from './chart-points';

/** Thirty months up to March 2026. Each price says how many months back it lies. */
const ESTIMATES = Array.from({ length: 30 }, (_, index) => ({
  builtAt: new Date(2026, index - 27, 1, 12).toISOString(),
  currentPrice: 29 - index,
}));

test.each([
  [26, [24, 18, 12, 6, 0]],
  [14, [12, 9, 6, 3, 0]],
  [8, [7, 6, 4, 2, 0]],
])('%i months plot those %j months back', (months, expected) => {
  expect(createDataPoints(ESTIMATES, months).map(({ price }) => price)).toEqual(expected);
});

test('estimates without a date or a price are left out, and nothing is plotted without a newest date', () => {
  const newest = { builtAt: '2026-03-01', currentPrice: 5 };
  const damaged = [
    { builtAt: 'soon', currentPrice: 1 },
    { builtAt: '2026-01-01', currentPrice: null },
    { builtAt: '2026-01-01' },
  ];
  expect(createDataPoints([...damaged, newest], 8)).toEqual([{ date: new Date(2026, 2, 1), price: 5 }]);
  expect(createDataPoints([newest, { builtAt: null, currentPrice: 1 }], 8)).toEqual([]);
});

test.each([
  [[250_000, 300_000], 200_000, 350_000],
  [[20_000], 0, 50_000],
  [[105_000], 0, 150_000],
  [[1_500_000], 1_300_000, 1_650_000],
  [[2_000_000], 1_800_000, 2_200_000],
])('prices of %j lie between %i and %i', (prices, lower, upper) => {
  expect([createMinDomain(prices), createMaxDomain(prices)]).toEqual([lower, upper]);
});
