import type { InsightBandFragment } from '@/graphql';

import { formatChange, formatDaysAgo, readBand } from './report';

test.each([
  ['2025-05-01', 'today', new Date(2025, 4, 31, 12)],
  ['2025-05-01', '1 day ago', new Date(2025, 5, 2, 12)],
  ['2025-05-01', '9 days ago', new Date(2025, 5, 10, 12)],
  ['May', 'today', new Date(2025, 5, 10)],
  [null, 'today', new Date(2025, 5, 10)],
])('figures for %p were updated %s', (date, text, now) => {
  const band = { dataV2: { __typename: 'BucketStatsV2', impressionsMonthly: [{ count: 1, date }] } };
  expect(formatDaysAgo(readBand(band as InsightBandFragment, now).lastUpdatedDays)).toBe(text);
});

test.each([
  [12.25, 'up 12.3%'],
  [-7, 'down 7.0%'],
  [0, 'not changed'],
  [null, 'not changed'],
])('a change of %p reads "%s"', (change, text) => {
  expect(formatChange(change)).toBe(text);
});
