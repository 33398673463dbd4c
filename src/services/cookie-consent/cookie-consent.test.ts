import { storage, StorageKeys } from '@/storage';

import { getCookieConsent } from './index';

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
