import { storage, StorageKeys } from '@/storage';

import { allowsPersonalAds, getCookieConsent } from './index';

const GIVEN = { necessary: true, personalised: true, advertising: true };
const NO_ANSWER = { necessary: false, personalised: false, advertising: false };

test.each([
  ['a choice', GIVEN, true],
  ["another version's form of a refusal", { ...GIVEN, advertising: { isGiven: false } }, false],
  ['half a choice', { necessary: true }, false],
  ['a list', [GIVEN], false],
])('%s, %j, counts as an answer: %s', (_name, stored, isAnswer) => {
  storage.set(StorageKeys.APOLLO_COOKIE_PREFERENCES, JSON.stringify(stored));
  expect(getCookieConsent()).toEqual(isAnswer ? stored : NO_ANSWER);
});

test.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
])(
  'with personalised %s and advertising %s, personal ads are allowed: %s',
  (personalised, advertising, may) => {
    expect(allowsPersonalAds({ necessary: true, personalised, advertising })).toBe(may);
  },
);
