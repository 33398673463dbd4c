/*
 * Checks how dates are written and how whole days are counted, above all where the clocks change.
 */
import { countDaysSince, DATE_FORMAT, formatDate } from '.';

test('a date is written in the given form, or else in the short one', () => {
  expect(formatDate('2024-03-05', DATE_FORMAT.DAY_MONTH_YEAR)).toBe('5th Mar 2024');
  expect(formatDate('2024-03-05', '')).toBe('05 Mar 24');
});

// By London's clock the first pair runs from noon to noon in 23 hours, which is one day. The
// second takes 24.5 hours but ends at 11:30, short of a day. In the third the date is still to
// come, so -4 is raised to 0.
test.each([
  ['2025-03-29T12:00Z', '2025-03-30T11:00Z', 1],
  ['2025-10-25T11:00Z', '2025-10-26T11:30Z', 0],
  ['2025-03-05T12:00Z', '2025-03-01T12:00Z', 0],
])('from %s to %s, the whole days are %d', (date, now, days) => {
  expect(countDaysSince(new Date(date), new Date(now))).toBe(days);
});
