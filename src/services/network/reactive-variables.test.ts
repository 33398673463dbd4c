import { makeVar } from '@apollo/client';

import { storage, StorageKeys } from '@/storage';

import { getReactiveVariable, isCookieConsent } from './reactive-variables';

const KEY = StorageKeys.APOLLO_CONTACTED_LISTINGS;

beforeEach(() => storage.clearAll());

function launch() {
  const variable = makeVar<string[] | undefined>(undefined);
  getReactiveVariable(variable, KEY, Array.isArray);
  return variable;
}

test('a variable is stored from its first write on, and comes back at the next launch', () => {
  const variable = launch();
  expect(storage.getString(KEY)).toBeUndefined();

  variable(['1']);
  variable(['1', '2']);
  expect(launch()()).toEqual(['1', '2']);

  variable(undefined);
  expect(launch()()).toBeUndefined();
});

test('a list stays one when the device has kept something else', () => {
  storage.set(KEY, '{"0":"1"}');
  const variable = makeVar<string[]>([]);
  getReactiveVariable(variable, KEY, Array.isArray);
  expect(variable()).toEqual([]);
});

const GIVEN = { necessary: true, personalised: true, advertising: true };

test.each([
  ['a choice', GIVEN, true],
  ["another version's form of a refusal", { ...GIVEN, advertising: { isGiven: false } }, false],
  ['half a choice', { necessary: true }, false],
  ['a list', [GIVEN], false],
])('%s, %j, is restored as a consent: %s', (_name, stored, isRestored) => {
  storage.set(KEY, JSON.stringify(stored));
  const variable = makeVar<object | undefined>(undefined);
  getReactiveVariable(variable, KEY, isCookieConsent);
  expect(variable()).toEqual(isRestored ? stored : undefined);
});
