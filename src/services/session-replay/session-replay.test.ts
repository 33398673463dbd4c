/*
 * Drives the recorder and its trigger hook with spies on the vendor clients, and reads the outcome
 * through the analytics service. The recorder remembers its current session in module state that
 * outlives a test, so the tests depend on session ids that do not repeat.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { amplitudeClient } from '@/platform/vendors/amplitude';
import { replayClient } from '@/platform/vendors/replay';
import { getSessionReplayProperties, setSessionReplayPlugin } from '@/services/analytics';
import { setCookieConsent } from '@/services/cookie-consent';
import { getAmplitudeExperimentClient } from '@/services/flags';
import { storage, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';

import { useAmplitudeEngagement } from '.';
import { getUserBucket, startSessionReplay } from './start-session-replay';

const PROPERTIES = { replayId: 'r1' };

const stopRecording = jest.fn(async () => {});
let sessionId = 1_800_000_000_000;
let addPlugin: jest.SpyInstance;

beforeEach(() => {
  // With the id of an earlier test, the recorder could take the session as already recorded and
  // start nothing.
  sessionId++;
  stopRecording.mockClear();
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'abc');
  setSessionReplayPlugin(undefined);
  jest.spyOn(amplitudeClient, 'getSessionId').mockImplementation(() => sessionId);
  addPlugin = jest
    .spyOn(replayClient, 'addPlugin')
    .mockReset()
    .mockResolvedValue({ getSessionReplayProperties: async () => PROPERTIES, stop: stopRecording });
});

test('a session is recorded from the first rate above its bucket', async () => {
  // The bucket is derived from both ids, so the expected 27 holds for this pair only.
  jest.spyOn(amplitudeClient, 'getSessionId').mockReturnValue(1_700_000_000_000);
  expect(await getUserBucket('abc', 1_700_000_000_000)).toBe(27);

  // A rate must exceed the bucket, so 27 is not enough for bucket 27. The others count as 0: -5 is
  // clamped, the text and Infinity are not finite numbers, and undefined takes the default.
  for (const rate of [27, -5, '50' as never, Infinity, undefined]) await startSessionReplay(rate);
  expect(await getSessionReplayProperties()).toEqual({});

  await startSessionReplay(28);
  expect(addPlugin.mock.calls).toEqual([[{ sampleRate: 1, enableRemoteConfig: true }]]);
  expect(await getSessionReplayProperties()).toEqual(PROPERTIES);
});

test('each session gets one plug-in, however its triggers overlap', async () => {
  // Both calls wait for their bucket before they look for a recording, so the second finds the one
  // that the first has just noted. The rate 250 is clamped to 100, which is above every bucket
  // from 0 to 99.
  await Promise.all([startSessionReplay(100), startSessionReplay(250)]);
  await startSessionReplay(100);
  expect(addPlugin).toHaveBeenCalledTimes(1);

  sessionId++;
  await startSessionReplay(100);
  expect(addPlugin).toHaveBeenCalledTimes(2);
});

test('a failed start is reported, and the next trigger tries again', async () => {
  const report = jest.spyOn(logger, 'captureException').mockImplementation();
  const failure = new Error('No recorder');
  addPlugin.mockRejectedValueOnce(failure);

  await startSessionReplay(100);
  expect(report).toHaveBeenCalledWith(failure);

  // The session id is the same as before: the failed start must have cleared its recording, or
  // this call would be skipped.
  await startSessionReplay(100);
  expect(await getSessionReplayProperties()).toEqual(PROPERTIES);
});

test('nothing starts without an anonymous id', async () => {
  storage.clearAll();
  await startSessionReplay(100);
  expect(addPlugin).not.toHaveBeenCalled();
});

describe('triggers', () => {
  const allow = (personalised: boolean) =>
    setCookieConsent({ necessary: true, advertising: true, personalised });

  function mount(value: string) {
    const stop = jest.fn();
    const onTrigger = jest.spyOn(replayClient, 'onTrigger').mockReset().mockReturnValue(stop);
    jest.spyOn(getAmplitudeExperimentClient(), 'variant').mockReturnValue({ value });
    renderHook(useAmplitudeEngagement);
    return { onTrigger, stop };
  }

  // The last row shows that the variant's spelling counts, capitals included.
  test.each([
    [false, 'treatment'],
    [true, 'control'],
    [true, 'Treatment'],
  ])('are not heard with consent %s and variant %s', (personalised, variant) => {
    allow(personalised);
    expect(mount(variant).onTrigger).not.toHaveBeenCalled();
  });

  test('are heard until the consent is withdrawn', async () => {
    allow(true);
    const { onTrigger, stop } = mount('treatment');

    // Calls the listener that the hook registered, as the tag manager's trigger would. It returns
    // no promise, hence the wait below.
    onTrigger.mock.calls[0]?.[0]({ sampleRate: 100 });
    await waitFor(() => expect(addPlugin).toHaveBeenCalled());

    expect(await getSessionReplayProperties()).toEqual(PROPERTIES);
    expect(stopRecording).not.toHaveBeenCalled();

    // The async act lets the effects run and the stop they begin finish before the checks.
    await act(async () => void allow(false));
    expect(stop).toHaveBeenCalled();
    expect(stopRecording).toHaveBeenCalledTimes(1);
    expect(await getSessionReplayProperties()).toEqual({});
  });
});
