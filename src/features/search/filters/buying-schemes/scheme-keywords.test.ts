import { handleSchemeChange } from './scheme-keywords';

const NAMES = '"Own New Rate Reducer" | "Deposit Unlock"';

test.each([
  ['', ''],
  ['garden', 'garden'],
  [NAMES, ''],
  [`${NAMES}, garden`, 'garden'],
  ['garden, "Deposit Unlock"', 'garden'],
  ['garden "Own New Rate Reducer" pool', 'garden pool'],
  ['"deposit unlock"', '"deposit unlock"'],
  ['a,,b', 'a,b'],
  ['x | | y', 'x | y'],
])('of the keywords %j, %j are the user’s own', (keywords, own) => {
  expect(handleSchemeChange(false, { keywords })).toEqual({ buyingScheme: [], keywords: own });
  expect(handleSchemeChange(true, { keywords })).toEqual({
    buyingScheme: ['own_new_rate_reducer', 'deposit_unlock'],
    keywords: own ? `${NAMES}, ${own}` : NAMES,
  });
});
