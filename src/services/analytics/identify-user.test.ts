/*
 * Runs each way of telling the sinks who the user is and compares the calls they receive. The
 * mocked methods write into one list, so the order across both sinks counts too.
 */
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';

import { forgetAnalyticsUser, identifyUser } from './identify-user';

test.each<[string, () => Promise<void>, string[]]>([
  ['a user', () => identifyUser({ userId: 7, userUuid: 'uuid-7' }), ['firebase uuid-7', 'identify uuid-7']],
  ['a guest', () => identifyUser({ userId: null }), ['firebase null', 'identify ']],
  ['an unknown user, who may be the last one', () => identifyUser(undefined), ['identify ']],
  ['the end of a session', forgetAnalyticsUser, ['forget', 'firebase null', 'identify ']],
])('the sinks hear of %s', async (_, tell, expected) => {
  const calls: string[] = [];
  // The id is noted unless it is undefined: null reads as 'firebase null', an empty text leaves
  // 'identify ' with its trailing space, and forgetUser gives plain 'forget'.
  const note = (call: string) => async (id?: unknown) =>
    void calls.push(call + (id === undefined ? '' : ` ${id}`));
  jest.spyOn(firebaseAnalyticsClient, 'setUserId').mockImplementation(note('firebase'));
  jest.spyOn(rudderStackClient, 'forgetUser').mockImplementation(note('forget'));
  jest.spyOn(rudderStackClient, 'identify').mockImplementation(note('identify'));

  await tell();
  expect(calls).toEqual(expected);
});
