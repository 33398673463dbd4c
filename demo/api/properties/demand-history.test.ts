/*
 * Checks that the change figures, the monthly counts and the three-year series of one demand
 * history agree with each other, for a single similar home and for four.
 */
import { isoDate, monthsAgo } from '../../world/clock';
import { presentDemandHistory } from './demand-history';

const monthOf = (months: number) => `${isoDate(monthsAgo(months)).slice(0, 7)}-01`;

test.each([1, 4])('with %i similar homes, the changes agree with three years of counts', (homes) => {
  const demand = presentDemandHistory('demand/105/medium', 1, homes);
  const [before, latest] = demand.impressionsMonthly.slice(-2);
  const threeYears = demand.impressionsSixMonthly;

  expect(latest).toEqual({
    date: monthOf(1),
    count: demand.past30DayImpressionsPerListings,
    similarListingsCount: homes,
  });
  // A precision of 0 accepts a gap of less than 0.5, which leaves room for a rounded percentage.
  expect(demand.impressionsMonthlyPercentageChange).toBeCloseTo((latest!.count / before!.count - 1) * 100, 0);
  expect(demand.similarListingsMonthlyChange).toBe(homes - before!.similarListingsCount);
  // Every sixth of 37 months makes seven points, from 37 months ago to last month.
  expect([threeYears[0]?.date, threeYears.at(-1)]).toEqual([monthOf(37), latest]);
  // At least three different counts, which shows that the number of similar homes does move.
  expect(new Set(threeYears.map((node) => node.similarListingsCount)).size).toBeGreaterThan(2);
});
