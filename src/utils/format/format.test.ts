/*
 * Pins down, in tables of input and expected text, how prices, numbers and percentages are written
 * and how typed amounts are read. The rows sit mostly at the edges, where rounding, a suffix or a
 * separator could go either way.
 */
import {
  formatNumberWithComma,
  formatPercentageChange,
  formatPrice,
  getNumberValueFromCurrencyString,
  getPriceChange,
  groupDigits,
  readAmount,
  shortenPrice,
  type Amount,
} from '.';

// 999,999 sets the two short forms apart. Compact rounds to 1,000,000 and then chooses the suffix
// again, which gives £1M; short keeps the "k" chosen before rounding and gives £1000k. Short
// writes decimals only from a million up.
test.each([
  [0, '£0', '£0', '£0'],
  [999, '£999', '£999', '£999'],
  [1500, '£1,500', '£1.5K', '£2k'],
  [155555, '£155,555', '£155.56K', '£156k'],
  [250000, '£250,000', '£250K', '£250k'],
  [999500, '£999,500', '£999.5K', '£1000k'],
  [999999, '£999,999', '£1M', '£1000k'],
  [1005000, '£1,005,000', '£1.01M', '£1.01m'],
  [2500000000, '£2,500,000,000', '£2.5B', '£2.5g'],
])('%i is %s, compact %s, short %s', (amount, full, compact, short) => {
  expect([formatPrice(amount), formatPrice(amount, true), shortenPrice(amount)]).toEqual([
    full,
    compact,
    short,
  ]);
});

// The sign depends on the rounded figure: -0.2 becomes "0" and loses its minus.
test('prices are rounded and the sign leads', () => {
  expect([1234.5, -5000, -0.2].map((amount) => formatPrice(amount))).toEqual(['£1,235', '-£5,000', '£0']);
});

test.each([
  [1234567, '1,234,567'],
  [-123456.78912, '-123,456.789'],
  [0, '0'],
  [null, ''],
  ['', ''],
])('the number %p reads "%s"', (value, text) => {
  expect(formatNumberWithComma(value)).toBe(text);
});

// 12.25 becomes 122.5, then 123, then 12.3. The sign is dropped, so -7 reads like a rise of 7.
test.each([
  [12.25, '12.3%'],
  [1.45, '1.5%'],
  [-7, '7.0%'],
])('a change of %d per cent reads "%s"', (change, text) => {
  expect(formatPercentageChange(change)).toBe(text);
});

// The percentage decides the sign, so 500 at 0 per cent has none. It is rounded without its sign:
// 2.5 gives 3, whereas `Math.round(-2.5)` would give -2.
test.each([
  [12000, 5.4, false, '+£12,000 (5%)'],
  [12000, 5.4, true, '+£12k (5%)'],
  [-5000, -2.5, false, '-£5,000 (3%)'],
  [500, 0, false, '£500 (0%)'],
])('a change of %i (%d per cent, short %p) reads %s', (numericChange, percentageChange, short, text) => {
  expect(getPriceChange({ numericChange, percentageChange }, short)).toBe(text);
});

test('a price text without digits is worth 0', () => {
  expect(['£250,000', 'POA'].map(getNumberValueFromCurrencyString)).toEqual([250000, 0]);
});

// "1.250.99" loses ".99" as pence, and the "1.250" that is left reads as thousands: 1250.
// "450000,00" passes because six digits stand before its comma, while "£300,00" could be a cut-off
// "300,000". 2147483648 is one above the largest amount.
test.each([
  ['£25,000', 25_000],
  [' 30 000 ', 30_000],
  ['007', 7],
  ['0', 0],
  ['250,000.00', 250_000],
  ['250000.50', 250_000],
  ['1.250.99', 1250],
  ['1.5', 1],
  ['250.000', 250_000],
  ['250000.', 250_000],
  ['450000,00', 450_000],
  ['1.234,50', 1234],
  ['450,000,', 450_000],
  ['2147483647', 2_147_483_647],
  ['', undefined],
  ['£', undefined],
  ['£300,00', 'invalid'],
  ['1,250,0', 'invalid'],
  ...['2147483648', '250k', '1.5m', '.5', '250.0000', '2500.000', '-5', '1e5', 'lots'].map((text) => [
    text,
    'invalid',
  ]),
] as [string, Amount][])('the typed amount "%s" is %p', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

// Grouping goes through `readAmount`, so "1500.50" loses its pence too.
test('digits are grouped, and what is no amount stays', () => {
  expect(['1500', '15,000', '250.000', '1500.50', '1.5m', ''].map(groupDigits)).toEqual([
    '1,500',
    '15,000',
    '250,000',
    '1,500',
    '1.5m',
    '',
  ]);
});
