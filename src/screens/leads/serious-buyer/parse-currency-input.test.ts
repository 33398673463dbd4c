import { parseCurrencyInput } from './parse-currency-input';

it.each([
  ['£25,000', 25_000],
  [' 30 000 ', 30_000],
  ['007', 7],
])('reads %j as %d', (text, pounds) => expect(parseCurrencyInput(text)).toBe(pounds));

it.each(['0', '£', '', undefined, '25000.50', '-5', '25k'])('refuses %j', (text) =>
  expect(parseCurrencyInput(text)).toBeNull(),
);
