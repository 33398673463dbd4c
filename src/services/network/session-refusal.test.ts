import type { OperationVariables } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';

import { ALL_HIDDEN_LISTING_IDS, HOME_ESTIMATES_QUERY, HOME_TRACKING_QUERY, USER } from '@/graphql';
import { initSessionStorage, setItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { DOWN, sampleAnswer, sampleReply } from '@test/sample-answers';

import { clearSession, client, onSessionRefused, refetchQuery } from './index';

const userAnswer = (loggedIn: boolean) => () =>
  jsonResponse({ data: sampleAnswer(USER, { user: { loggedIn } }) });
const failure = (code: string) => () =>
  jsonResponse({ data: null, errors: [{ message: 'No', extensions: { code } }] });
const status = (code: number) => () => jsonResponse({}, { status: code });

const holdToken = (token: string | undefined) => setItem(StorageKeys.QUARVO_ACCESS_TOKEN, token);

function afterAnotherSignIn() {
  holdToken('newer');
  return status(401)();
}

beforeEach(initSessionStorage);
afterEach(async () => {
  clearSession();
  await client.clearStore();
});

test.each([
  ['a signed-out user', 'token', userAnswer(false), 1],
  ['UNAUTHENTICATED', 'token', failure('UNAUTHENTICATED'), 1],
  ['a 401', 'token', status(401), 1],
  ['a signed-in user', 'token', userAnswer(true), 0],
  ['FORBIDDEN', 'token', failure('FORBIDDEN'), 0],
  ['UNAUTHORIZED', 'token', failure('UNAUTHORIZED'), 0],
  ['a 500', 'token', status(500), 0],
  ['a signed-out user', undefined, userAnswer(false), 0],
  ['a late 401', 'older', afterAnotherSignIn, 0],
])('whether %s, in answer to the token %s, ends the session', async (_, token, answer, times) => {
  holdToken(token);
  const requests = fakeApi(answer);
  const listener = jest.fn();
  const stopListening = onSessionRefused(listener);

  await client.query({ query: USER, fetchPolicy: 'no-cache', errorPolicy: 'all' });
  await delay(20);
  stopListening();
  expect(listener).toHaveBeenCalledTimes(times);
  expect(requests).toHaveLength(1);
});

describe('whether the user’s record is asked for, which ends the session, when', () => {
  const home = (uprn: string, fields: object) => ({ property: { uprn, ...fields } });
  const TRACKING = { query: HOME_TRACKING_QUERY, variables: { uprn: '1' } };
  const OTHER_TRACKING = { query: HOME_TRACKING_QUERY, variables: { uprn: '2' } };
  const ESTIMATES = { query: HOME_ESTIMATES_QUERY, variables: { uprn: '1' } };
  const HIDDEN = { query: ALL_HIDDEN_LISTING_IDS, variables: {} };
  const UNAUTHORIZED = { __typename: 'HiddenListingError', errorCode: 'UNAUTHORIZED' };
  const signInAnew = () => {
    holdToken('newer');
    return false;
  };

  test.each([
    ['a tracked home is nobody’s', TRACKING, home('1', { trackedProperty: { isTracked: false } }), 1],
    ['nothing is known of a tracked home', TRACKING, home('1', { trackedProperty: null }), 1],
    ['nor which estimate was chosen', ESTIMATES, home('1', { estimatePreference: null }), 1],
    ['the hidden homes are refused', HIDDEN, { allHiddenListingIds: UNAUTHORIZED }, 1],
    ['a home is tracked as before', TRACKING, home('1', { trackedProperty: { isTracked: true } }), 0],
    ['another home was nobody’s before', OTHER_TRACKING, home('2', { trackedProperty: null }), 0],
    ['what is known of a home has failed', TRACKING, home('1', { trackedProperty: DOWN }), 0],
    [
      'the answer comes after another sign-in',
      TRACKING,
      home('1', { trackedProperty: () => ({ isTracked: signInAnew() }) }),
      0,
    ],
  ])('%s', async (_, question, given, times) => {
    holdToken('token');
    client.writeQuery({
      ...TRACKING,
      data: sampleAnswer(HOME_TRACKING_QUERY, home('1', { trackedProperty: { isTracked: true } })),
    });
    const requests = fakeApi(async ({ operationName }) => {
      if (operationName !== 'fetchUser')
        return jsonResponse(sampleReply<unknown>(question.query, given, question.variables));
      await delay(5);
      return userAnswer(false)();
    });
    const listener = jest.fn();
    const stopListening = onSessionRefused(listener);

    const ask = () => refetchQuery<unknown, OperationVariables>({ ...question, errorPolicy: 'all' });
    await Promise.all([ask(), ask()]);
    await waitFor(() => expect(listener).toHaveBeenCalledTimes(times));
    await delay(20);
    stopListening();
    expect(requests.filter(({ operationName }) => operationName === 'fetchUser')).toHaveLength(times);
    expect(listener).toHaveBeenCalledTimes(times);
  });
});
