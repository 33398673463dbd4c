import { DATE_FORMAT, formatDate } from '.';

test('a date is written in the given form, or else in the short one', () => {
  expect(formatDate('2024-03-05', DATE_FORMAT.DAY_MONTH_YEAR)).toBe('5th Mar 2024');
  expect(formatDate('2024-03-05', '')).toBe('05 Mar 24');
});
