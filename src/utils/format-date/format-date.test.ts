import { DATE_FORMAT, formatDate } from '.';

test('a date without a time is that day in any time zone', () => {
  expect(formatDate('2024-03-05', DATE_FORMAT.DAY_MONTH_YEAR)).toBe('5th Mar 2024');
  expect(formatDate('2024-03-05', '')).toBe('05 Mar 24');
});
