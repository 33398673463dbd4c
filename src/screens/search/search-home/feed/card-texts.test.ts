import { subDays } from 'date-fns/subDays';

import { formatSubtitle, formatTimestamp, formatTitle } from './card-texts';

const daysAgo = (days: number) => subDays(Date.now(), days).toISOString();

test.each([
  ['3 bed semi-detached house for sale', 3, '3 bed house added'],
  ['2 bed end terrace house for sale', 2, '2 bed house added'],
  ['3 bed end terraced house for sale', 3, '3 bed house added'],
  ['4 bed link-detached house to rent', 4, '4 bed house added'],
  ['2 bed detached for sale', 2, '2 bed added'],
  ['Detached bungalow for sale', undefined, 'Bungalow added'],
  ['Studio flat to rent', 0, 'Studio flat added'],
  ['Studio to rent', 0, 'Studio added'],
  ['Land for sale', 0, 'Land added'],
  ['Block of terraced flats for sale', 0, 'Block of flats added'],
])('"%s" with %s bedrooms is announced as "%s"', (title, bedrooms, expected) => {
  expect(formatTitle({ title, attributes: { bedrooms } }, { sourceType: 'saved_search' })).toBe(expected);
});

test.each([
  [daysAgo(0), 'today'],
  [daysAgo(-3), 'today'],
  [daysAgo(1), '1 day ago'],
  [daysAgo(6), '6 days ago'],
  [daysAgo(13), '1 week ago'],
  [daysAgo(400), '57 weeks ago'],
  ['soon', ''],
  [undefined, ''],
])('age %#', (date, expected) => {
  expect(formatTimestamp(date)).toBe(expected);
});

test('a saved search without a name leaves no gap in the subtitle', () => {
  expect(formatSubtitle({ sourceType: 'saved_search' })).toBe('From your saved search');
  expect(formatSubtitle({ sourceType: 'price_drop' })).toBeUndefined();
});
