/*
 * Checks when the marketing opt-out box is offered. Signed-out cases write the device's timestamp
 * through the real storage and read it back through isMarketingOptOutOffered, while signed-in
 * cases pass a made-up user whose fields decide the answer. The stored timestamp outlives a single
 * case, so each test sets its own before it asks.
 */
import type { FetchUserQuery } from '@/graphql';
import { setItem, StorageKeys } from '@/storage';

import { isMarketingOptOutOffered } from './newsletter-consent';
import { setFirstPartyMarketingOptOutTimestampToNow } from './opt-out-timestamp';

const SIGNED_OUT = { loggedIn: false } as FetchUserQuery['user'];

// The six-month cases freeze the clock, and a fake one left behind would leak into the later
// tests.
afterEach(() => jest.useRealTimers());

it.each([
  ['a minute short of six months', new Date(2024, 8, 15, 9, 59), false],
  ['six calendar months to the millisecond', new Date(2024, 8, 15, 10), true],
])('asks a signed-out person who opted out again after %s: %s, %s', (_, now, isOffered) => {
  // The newest counts, of several.
  jest.useFakeTimers({ now: new Date(2023, 2, 15, 10) });
  setFirstPartyMarketingOptOutTimestampToNow();
  jest.setSystemTime(new Date(2024, 2, 15, 10));
  // This overwrites the stamp of March 2023, which ran out in September 2023. Were the older one
  // kept, the 9:59 case would be offered the box.
  setFirstPartyMarketingOptOutTimestampToNow();
  jest.setSystemTime(now);
  expect(isMarketingOptOutOffered(SIGNED_OUT)).toBe(isOffered);
});

it.each([undefined, '', 'soon', {}])('asks a signed-out person when the device holds %j', (stored) => {
  setItem(StorageKeys.FIRST_PARTY_MARKETING_OPT_OUT_TIMESTAMP, stored);
  expect(isMarketingOptOutOffered(SIGNED_OUT)).toBe(true);
});

it.each([
  [{ emailPreferences: [] }, true],
  [{ emailPreferences: [{ name: 'email_newsletter', selected: false }] }, true],
  [{ emailPreferences: [{ name: 'email_newsletter', selected: true }] }, false],
  [{ emailPreferences: [], hasOptedOutOfFirstParty: true }, false],
  [{ emailPreferences: [null, { name: null, selected: null }] }, true],
  [{ emailPreferences: undefined }, false],
  [{ emailPreferences: [{ name: 'email_newsletter', selected: undefined }] }, false],
  [{ emailPreferences: [], hasOptedOutOfFirstParty: undefined }, false],
])('goes by the account alone once signed in: %p is asked: %s', (account, isOffered) => {
  // A fresh opt-out on the device would refuse a signed-out person, so the rows that expect true
  // fail if the device is consulted.
  setFirstPartyMarketingOptOutTimestampToNow();
  const user = { loggedIn: true, hasOptedOutOfFirstParty: null, ...account } as FetchUserQuery['user'];
  expect(isMarketingOptOutOffered(user)).toBe(isOffered);
});
