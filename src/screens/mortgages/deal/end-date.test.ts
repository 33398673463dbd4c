import { getChosenMonth, getMortgageEndDate, getYearPickerData } from './end-date';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-01-10T12:00', '2026-02', '2026-02-28T00:00:00.000Z'],
  ['2026-01-10T12:00', '2027-06', '2027-06-30T00:00:00.000Z'],
  // The clocks go forward within that month.
  ['2026-01-10T12:00', '2026-03', '2026-03-30T23:00:00.000Z'],
  // The current month has not expired, not even on a day that the month before lacks.
  ['2026-12-31T12:00', '2026-12', '2026-12-31T00:00:00.000Z'],
  ['2026-07-31T23:59', '2026-07', '2026-07-31T00:00:00.000Z'],
  ['2026-06-15T12:00', '2026-04', '2026-05-31T00:00:00.000Z'],
  // It is still May in UTC.
  ['2026-06-01T00:30', '2026-04', '2026-05-31T00:00:00.000Z'],
  ['2026-06-15T12:00', 'ended', '2026-05-31T00:00:00.000Z'],
  ['2026-01-10T12:00', 'ended', '2025-12-31T00:00:00.000Z'],
])('at %s, %s is stored as %s', (now, answer, stored) => {
  jest.useFakeTimers({ now: new Date(now) });
  const [year = '', month = ''] = answer.split('-');

  expect(getMortgageEndDate(answer === 'ended' ? answer : getChosenMonth({ month, year })!)).toBe(stored);
});

test('ten years are offered, starting with this one', () => {
  jest.useFakeTimers({ now: new Date(2036, 0, 1) });
  const labels = getYearPickerData().map(({ label }) => label);

  expect([labels.length, labels[0], labels[1], labels.at(-1)]).toEqual([11, 'Year', '2036', '2045']);
});
