import { GET_USER_WITH_LISTS } from '@/graphql';
import { navigationRef } from '@/navigation';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { getSignInState } from '@/services/current-user';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { setInternetReachable } from '@test/reachability';
import { sampleAnswer } from '@test/sample-answers';

import { keepAskingForUser } from './launch-user';

const OWNER = sampleAnswer(GET_USER_WITH_LISTS, {
  user: { loggedIn: true, trackedProperties: { total: 0, items: [] } },
});

const failure = () => jsonResponse({}, { status: 500 });

beforeEach(() => jest.useFakeTimers());

test('asks at growing intervals, until it is stopped', async () => {
  const requests = fakeApi(failure);
  const stop = keepAskingForUser();

  await jest.advanceTimersByTimeAsync(15_000);
  expect(requests).toHaveLength(4);

  stop();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(requests).toHaveLength(4);
});

test('asks at once when the network returns', async () => {
  const requests = fakeApi(failure);
  const stop = keepAskingForUser();
  await jest.advanceTimersByTimeAsync(15_000);
  const own = requests.length;

  setInternetReachable(false);
  setInternetReachable(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(requests).toHaveLength(own + 1);
  stop();
});

test('keeps its distance when the user moves about', async () => {
  const requests = fakeApi(failure);
  let changeScreen = () => {};
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
    changeScreen = listener as () => void;
    return () => {};
  });
  const stop = keepAskingForUser();

  // The fifth of its own requests would go out after half a minute.
  await jest.advanceTimersByTimeAsync(15_000);
  const own = requests.length;
  for (let second = 0; second < 12; second++) {
    changeScreen();
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(requests).toHaveLength(own + 1);
  stop();
});

test('the first answer ends it: the app knows the user, and the hand-off waits for the next start', async () => {
  const identify = jest.spyOn(rudderStackClient, 'identify');
  const requests = fakeApi(() => (requests.length > 1 ? jsonResponse({ data: OWNER }) : failure()));
  keepAskingForUser();

  await jest.advanceTimersByTimeAsync(120_000);

  expect(requests).toHaveLength(2);
  expect(getSignInState()).toBe('in');
  expect(identify).not.toHaveBeenCalled();
});
