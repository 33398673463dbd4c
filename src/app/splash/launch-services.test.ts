import { startSplashTime } from '@/features/common/arrival';
import { GET_USER_WITH_LISTS } from '@/graphql';
import { isInRootStack } from '@/navigation';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { forgetAnalyticsUser } from '@/services/analytics';
import { setCookieConsent } from '@/services/cookie-consent';
import { isSignedIn } from '@/services/current-user';
import {
  completeIterableSetup,
  drainQueuedIterableUrl,
  getLastPushPayload,
  setIterableUser,
} from '@/services/messaging';
import { client, endSession } from '@/services/network';
import { setItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { setInternetReachable } from '@test/reachability';
import { DOWN, sampleAnswer, sampleReply } from '@test/sample-answers';

import { launchServices } from './launch-services';

jest.mock('@/navigation/navigation-ref');
jest.mock('@/services/messaging');
jest.useFakeTimers();
beforeEach(startSplashTime);

/** What the step has given after the given time, if it has ended. */
async function take(step: () => Promise<unknown>, ms: number) {
  let outcome: unknown = 'still waits';
  void step().then((value) => (outcome = value));
  await jest.advanceTimersByTimeAsync(ms);
  return outcome;
}

test('a user whom the server names late is still handed to the services, behind the first screen', async () => {
  const identify = jest.spyOn(rudderStackClient, 'identify');
  const data = sampleAnswer(GET_USER_WITH_LISTS, {
    user: { loggedIn: true, userUuid: 'ada', trackedProperties: { total: 0, items: [] } },
  });
  fakeApi(() => delay(9000).then(() => jsonResponse({ data })));
  setInternetReachable(true);

  expect(await take(launchServices.greetUser, 7000)).toBeUndefined();
  expect([isSignedIn(), identify.mock.calls]).toEqual([false, []]);

  await jest.advanceTimersByTimeAsync(2000);
  expect(isSignedIn()).toBe(true);
  expect(identify).toHaveBeenCalledWith('ada', expect.anything());
});

const WITHOUT_ID = {
  user: { loggedIn: true, userUuid: DOWN, email: null, trackedProperties: { total: 0, items: [] } },
};

test.each([
  ['the server fails', () => jsonResponse({}, { status: 500 })],
  ['its answer holds an error only', () => jsonResponse({ data: null, errors: [{ message: 'Broken' }] })],
  ['it knows the user, but not their id', () => jsonResponse(sampleReply(GET_USER_WITH_LISTS, WITHOUT_ID))],
])('nobody is taken for signed out when %s', async (_failure, answer) => {
  await client.clearStore();
  setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
  const identify = jest.spyOn(rudderStackClient, 'identify').mockClear();
  jest.mocked(setIterableUser).mockClear();
  const requests = fakeApi(answer);
  setInternetReachable(true);

  await take(launchServices.greetUser, 7000);
  expect(requests).not.toEqual([]);
  expect(isSignedIn()).toBe(true);
  expect([identify.mock.calls, jest.mocked(setIterableUser).mock.calls]).toEqual([[], []]);
});

test('the services are not told of a user who has left while their homes were looked through', async () => {
  const identify = jest.spyOn(rudderStackClient, 'identify').mockClear();
  const user = { loggedIn: true, userUuid: 'ada', trackedProperties: { total: 2, items: [] } };
  fakeApi(({ operationName }) =>
    operationName === 'fetchUserWithLists'
      ? jsonResponse({ data: sampleAnswer(GET_USER_WITH_LISTS, { user }) })
      : delay(3000).then(() => jsonResponse({}, { status: 500 })),
  );
  setInternetReachable(true);

  await take(launchServices.greetUser, 1000);
  endSession();
  await forgetAnalyticsUser();
  await jest.advanceTimersByTimeAsync(5000);
  expect(identify).toHaveBeenLastCalledWith('', expect.anything());
});

test('a link of the messaging client is not lost to a set-up that hangs', async () => {
  jest.mocked(completeIterableSetup).mockReturnValue(new Promise(() => {}));
  jest.mocked(drainQueuedIterableUrl).mockReturnValue('link');
  expect(await take(launchServices.finishMessaging, 7000)).toBe('link');
});

test.each([
  ['none', null, false, 0, false],
  ['one whose link arrives', {}, true, 3000, true],
  ['one whose link never arrives', {}, false, 3000, false],
])('a marketing push at the start: %s', async (_push, payload, opens, ms, expected) => {
  setCookieConsent({ necessary: true, personalised: false, advertising: false });
  jest.mocked(getLastPushPayload).mockResolvedValue(payload);
  jest.mocked(isInRootStack).mockReturnValue(!opens);
  expect(await take(launchServices.awaitMessagingPush, ms)).toBe(expected);
});
