import { USER } from '@/graphql';
import { initSessionStorage, setItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { clearSession, client, onSessionRefused } from './index';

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

afterEach(clearSession);

test.each([
  ['a signed-out user', 'token', userAnswer(false), 1],
  ['UNAUTHENTICATED', 'token', failure('UNAUTHENTICATED'), 1],
  ['a 401', 'token', status(401), 1],
  ['a signed-in user', 'token', userAnswer(true), 0],
  ['FORBIDDEN', 'token', failure('FORBIDDEN'), 0],
  ['a 500', 'token', status(500), 0],
  ['a signed-out user', undefined, userAnswer(false), 0],
  ['a late 401', 'older', afterAnotherSignIn, 0],
])('whether %s, in answer to the token %s, ends the session', async (_, token, answer, times) => {
  await initSessionStorage();
  holdToken(token);
  fakeApi(answer);
  const listener = jest.fn();
  const stopListening = onSessionRefused(listener);

  await client.query({ query: USER, fetchPolicy: 'no-cache', errorPolicy: 'all' });
  await delay(20);
  stopListening();
  expect(listener).toHaveBeenCalledTimes(times);
});
