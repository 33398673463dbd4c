import { amplitudeClient } from '@/platform/vendors/amplitude';
import { firebaseAnalyticsClient as firebase } from '@/platform/vendors/firebase-analytics';
import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { findAnonymousId, runAnalyticsMigrations } from '@/services/analytics';
import { getCookieConsent } from '@/services/cookie-consent';
import { AmplitudeFlag, getAmplitudeExperimentClient, isFlagOn } from '@/services/flags';
import { initEncryptedStorage, storage, StorageKeys } from '@/storage';
import { getEncryptedStorage } from '@/storage/encrypted-storage';
import { logger } from '@/utils/logger';

import { runOnAppInit } from './run-on-app-init';

const CONSENT = { necessary: true, personalised: true, advertising: true };

const OUTSIDE_CALLS = {
  'RudderStack set-up': () => jest.spyOn(rudderStackClient, 'setUp'),
  'RudderStack id': () => jest.spyOn(rudderStackClient, 'getAnonymousId'),
  'Firebase user property': () => jest.spyOn(firebase, 'setUserProperty'),
  'Firebase consent': () => jest.spyOn(firebase, 'setConsent'),
  Amplitude: () => jest.spyOn(amplitudeClient, 'setUp'),
  experiments: () => jest.spyOn(getAmplitudeExperimentClient(), 'start'),
  'remote configuration': () => jest.spyOn(remoteConfigClient, 'fetchAndActivate'),
} satisfies Record<string, () => jest.SpyInstance>;

const hasCompletedFirstRun = () => storage.getBoolean(StorageKeys.FIRST_TIME_INIT_COMPLETED) === true;

beforeEach(() => {
  storage.getAllKeys().forEach((key) => storage.remove(key));
  OUTSIDE_CALLS['remote configuration']().mockResolvedValue();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test("the first run takes RudderStack's id and refuses advertising; the next keeps the id", async () => {
  const getId = OUTSIDE_CALLS['RudderStack id']().mockResolvedValue('first');
  const setConsent = OUTSIDE_CALLS['Firebase consent']();
  const setUserProperty = OUTSIDE_CALLS['Firebase user property']();
  const start = OUTSIDE_CALLS.experiments();

  await runOnAppInit();
  expect(setConsent.mock.calls[0]?.[0]).toMatchObject({ analytics_storage: true, ad_storage: false });
  expect(storage.contains(StorageKeys.APOLLO_COOKIE_PREFERENCES)).toBe(false);

  getId.mockResolvedValue('second');
  await runOnAppInit();
  expect(setUserProperty.mock.calls).toEqual([['anonymousId', 'first']]);
  expect(start).toHaveBeenLastCalledWith(expect.objectContaining({ device_id: 'first' }));
});

test('the details of an enquiry do not outlast their time on the phone', async () => {
  await initEncryptedStorage();
  getEncryptedStorage()!.set(
    StorageKeys.NUSK_LEAD_STORAGE_KEY,
    JSON.stringify({ name: 'Ada', expiresAt: 1 }),
  );
  await runOnAppInit();
  expect(getEncryptedStorage()!.contains(StorageKeys.NUSK_LEAD_STORAGE_KEY)).toBe(false);
});

test('the answers that a user gave to an earlier version are brought up to date', async () => {
  const key = 'search.search-profile:user:7';
  storage.set(key, '{"smartTags":{"garden":0.75}}');
  await runOnAppInit();
  expect(storage.getString(key)).toBe('{"smartTags":{"garden":0.7}}');
});

test('the consent sent at start follows the stored cookie choices', async () => {
  storage.set(StorageKeys.APOLLO_COOKIE_PREFERENCES, JSON.stringify(CONSENT));
  const setConsent = OUTSIDE_CALLS['Firebase consent']();

  await runOnAppInit();

  expect(setConsent.mock.calls).toEqual([[expect.objectContaining({ ad_storage: true })]]);
});

test.each<[keyof typeof OUTSIDE_CALLS, { reported: boolean; firstRunDone: boolean }]>([
  ['RudderStack set-up', { reported: true, firstRunDone: true }],
  ['RudderStack id', { reported: true, firstRunDone: false }],
  ['Firebase user property', { reported: true, firstRunDone: false }],
  ['Firebase consent', { reported: true, firstRunDone: false }],
  ['Amplitude', { reported: true, firstRunDone: true }],
  ['experiments', { reported: false, firstRunDone: true }],
  ['remote configuration', { reported: true, firstRunDone: true }],
])('goes on after a failure of %s', async (call, expected) => {
  const spy: jest.SpyInstance = OUTSIDE_CALLS[call]();
  spy.mockRejectedValue(new Error('broken'));
  const captureException = jest.spyOn(logger, 'captureException');

  await runOnAppInit();

  expect(findAnonymousId()).toBeDefined();
  expect(storage.getBoolean(StorageKeys.ATT_AUTHORISATION_STATUS)).toBe(true);
  expect({ reported: captureException.mock.calls.length > 0, firstRunDone: hasCompletedFirstRun() }).toEqual(
    expected,
  );
});

test.each([
  ['RudderStack set-up', 'RudderStack'],
  ['Amplitude', 'Amplitude'],
  ['remote configuration', 'remote configuration'],
] as const)('the crash report for a failure of %s names its step', async (call, step) => {
  const error = new Error('broken');
  const spy: jest.SpyInstance = OUTSIDE_CALLS[call]();
  spy.mockRejectedValue(error);
  const captureException = jest.spyOn(logger, 'captureException');

  await runOnAppInit();

  expect(captureException.mock.calls).toEqual([[error, { step }]]);
});

test('after start-up each flag is decided once, and late variants change none and report no exposure', async () => {
  const experiments = getAmplitudeExperimentClient();
  const held: Record<string, { value: string }> = { [AmplitudeFlag.SIZE_DISPLAY]: { value: 'on' } };
  jest.spyOn(experiments, 'all').mockReturnValue(held);
  const expose = jest
    .spyOn(experiments, 'variant')
    .mockImplementation((flag, value) => held[flag] ?? { value });
  await runOnAppInit();

  held[AmplitudeFlag.DARK_MODE] = { value: 'on' };

  const { SIZE_DISPLAY, DARK_MODE } = AmplitudeFlag;
  expect([SIZE_DISPLAY, DARK_MODE, SIZE_DISPLAY].map(isFlagOn)).toEqual([true, false, true]);
  expect(expose.mock.calls.map(([flag]) => flag)).toEqual([AmplitudeFlag.SIZE_DISPLAY]);
});

test('ends within 6.5 seconds when every service hangs, with the stored choices restored', async () => {
  jest.useFakeTimers();
  const choices = { ...CONSENT, advertising: false };
  storage.set(StorageKeys.APOLLO_COOKIE_PREFERENCES, JSON.stringify(choices));
  Object.values<() => jest.SpyInstance>(OUTSIDE_CALLS).forEach((spy) =>
    spy().mockReturnValue(new Promise(() => {})),
  );
  const onEnd = jest.fn();

  void runOnAppInit().then(onEnd);
  await jest.advanceTimersByTimeAsync(6500);

  expect(onEnd).toHaveBeenCalled();
  expect(getCookieConsent()).toMatchObject(choices);
});

test.each([
  ['"abc"', 'abc'],
  ['abc', 'abc'],
  ['"', '"'],
])('a stored id %s is repaired to %s', async (stored, repaired) => {
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, stored);
  await runAnalyticsMigrations();
  expect(findAnonymousId()).toBe(repaired);
  expect(storage.getBoolean(StorageKeys.HAS_SANITIZED_ANONYMOUS_ID)).toBe(true);
});
