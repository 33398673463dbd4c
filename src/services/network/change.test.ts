import { parse } from 'graphql';

import {
  GET_IDEAL_FEATURES,
  GET_SAVED_SEARCHES,
  GET_USER_LOGGED_IN_WITH_FAVOURITES,
  HIDE_LISTING,
  MY_HOME_PROPERTY_QUERY,
  USER,
} from '@/graphql';
import { setItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import { nameOf } from './answers';
import { change, client, endSession, inTurn, onSessionRefused, send, SessionOverError } from './index';

const record = { query: USER };
const STORED = { hideListing: { __typename: 'HideListingSuccess', listingId: '7' } };

/** The record is a name, which each change sets. */
function serve({ losesAnswers = false, refuses = false, slowFirst = 0, slowRead = 0 } = {}) {
  const server = { name: 'Ada', log: [] as string[] };
  let wait = slowFirst;
  let waitForRead = slowRead;
  fakeApi(async ({ operationName, variables }) => {
    if (operationName === 'fetchUser') {
      server.log.push('read');
      const data = sampleAnswer(USER, { user: { name: server.name } });
      const ms = waitForRead;
      waitForRead = 0;
      if (ms > 0) await delay(ms);
      return jsonResponse({ data });
    }
    const { listingId } = variables.input as { listingId: string };
    const ms = wait;
    wait = 0;
    await delay(ms);
    server.log.push(listingId);
    if (refuses) return jsonResponse({ data: { hideListing: null } });
    server.name = listingId;
    return losesAnswers ? Promise.reject(new TypeError('Lost')) : jsonResponse({ data: STORED });
  });
  return server;
}

const rename = (name: string) =>
  change(
    record,
    ({ send }) => send(HIDE_LISTING, { input: { listingId: name } }),
    ({ user }) => user.name === name,
  );

beforeEach(async () => {
  await client.clearStore();
  setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
});

test('the changes of a record go out one after another, so that the last press wins', async () => {
  const server = serve({ slowFirst: 50 });
  await Promise.all([rename('Grace'), rename('Mary')]);
  expect(server.log).toEqual(['Grace', 'read', 'Mary', 'read']);
  expect(client.readQuery(record)?.user.name).toBe('Mary');
});

test.each([
  ['a success where the answer alone was lost', { losesAnswers: true }, 'fulfilled', 'Grace'],
  ['a failure where nothing was stored', { refuses: true }, 'rejected', 'Ada'],
])('what holds now is read before anybody is told: %s', async (_, fault, status, name) => {
  serve(fault);
  expect(await Promise.allSettled([rename('Grace')])).toMatchObject([{ status }]);
  expect(client.readQuery(record)?.user.name).toBe(name);
});

test('an older answer that comes after a change does not bring back what was before', async () => {
  serve({ slowRead: 100 });
  const older = client.query(record);
  await delay(10);
  await rename('Grace');
  await older;
  expect(client.readQuery(record)?.user.name).toBe('Grace');
});

test('a change that is stored keeps nobody waiting for a slow look at what holds now', async () => {
  serve({ slowRead: 12_000 });
  jest.useFakeTimers();
  const isOver = jest.fn();
  void rename('Grace').then(isOver);
  await jest.advanceTimersByTimeAsync(5500);
  jest.useRealTimers();
  expect(isOver).toHaveBeenCalled();
});

test.each([
  ['that holds the change, is waited for', 12_000, 'fulfilled', rename],
  [
    'that could tell nothing about the change, is not',
    5500,
    'rejected',
    (name: string) => change(record, ({ send }) => send(HIDE_LISTING, { input: { listingId: name } })),
  ],
])('after a lost answer a slow look at the record, %s', async (_, ms, status, make) => {
  serve({ losesAnswers: true, slowRead: 11_000 });
  jest.useFakeTimers();
  const outcome = jest.fn();
  void Promise.allSettled([make('Grace')]).then(([{ status: told }]) => outcome(told));
  await jest.advanceTimersByTimeAsync(ms);
  jest.useRealTimers();
  expect(outcome).toHaveBeenCalledWith(status);
});

test('a change that is taken back before its answer has come is stored too, though the answers are lost', async () => {
  serve({ slowFirst: 50, losesAnswers: true });
  await client.query(record);
  const outcomes = await Promise.allSettled([rename('Grace'), rename('Ada')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled']);
});

test.each([0, 20])('nothing goes on for a user who leaves after %i ms', async (ms) => {
  const server = serve({ slowFirst: 50 });
  const outcomes = Promise.allSettled([rename('Grace'), rename('Mary')]);
  await delay(ms);
  endSession();

  const over = { status: 'rejected', reason: expect.any(SessionOverError) };
  expect(await outcomes).toEqual([over, over]);
  expect(server.log).not.toContain('Mary');
});

test('without a session nothing is asked or sent', async () => {
  const server = serve();
  endSession();
  await expect(rename('Grace')).rejects.toThrow(SessionOverError);
  expect(server.log).toEqual([]);
});

test('what needs no change is no success if the session has ended on the server', async () => {
  const stopListening = onSessionRefused(endSession);
  fakeApi(async ({ query }) => {
    await delay(5);
    return jsonResponse({ data: sampleAnswer(parse(query), { user: { loggedIn: false } }) });
  });
  const home = { query: MY_HOME_PROPERTY_QUERY, variables: { uprn: '7' } };
  await expect(change(home, ({ read }) => read())).rejects.toThrow(SessionOverError);
  stopListening();
});

test('what a record is, is told by its question', async () => {
  serve({ slowFirst: 50 });
  const isOver = jest.fn();
  void rename('Grace').then(isOver);
  await change({ query: GET_SAVED_SEARCHES }, async () => undefined).catch(() => undefined);
  expect(isOver).not.toHaveBeenCalled();
});

test.each([
  ['homes that are saved is asked for again, once', 2, GET_USER_LOGGED_IN_WITH_FAVOURITES],
  ['the user’s other records is taken', 1, GET_SAVED_SEARCHES],
  ['what homes can have is taken', 1, GET_IDEAL_FEATURES],
])('during a burst of changes an answer on %s', async (_, times, query) => {
  const operation = nameOf(query);
  const requests = fakeApi(async ({ operationName, query: text }) => {
    if (operationName === 'HideListing') return jsonResponse({ data: STORED });
    await delay(50);
    return jsonResponse({ data: sampleAnswer(parse(text)) });
  });
  let hasCome = false;
  void client.query<unknown>({ query }).then(() => (hasCome = true));
  while (!hasCome) {
    await inTurn('hidden 7', () => send(HIDE_LISTING, { input: { listingId: '7' } }));
    await delay(10);
  }
  expect(requests.filter(({ operationName }) => operationName === operation)).toHaveLength(times);
});
