import { parse } from 'graphql';

import {
  DELETE_SEARCH,
  EDIT_SAVED_SEARCH_ALERT,
  HIDE_LISTING,
  SAVE_ESTIMATE_PREFERENCE_MUTATION,
  SAVE_LISTING,
  UNHIDE_LISTING,
  USER,
} from '@/graphql';
import { logger, setCrashReporter } from '@/utils/logger';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer, sampleVariables } from '@test/sample-answers';

import { client, getErrorKind, getRefusal, send } from './index';

const REFUSAL = { __typename: 'HiddenListingError', errorCode: 'UNKNOWN' };

test.each([
  [{ saveFavouriteListing: false }, SAVE_LISTING],
  [{ editSavedSearchAlert: null }, EDIT_SAVED_SEARCH_ALERT],
  [{ saveEstimatePreference: { success: false } }, SAVE_ESTIMATE_PREFERENCE_MUTATION],
  [{ hideListing: REFUSAL }, HIDE_LISTING],
  [null, DELETE_SEARCH],
])('%j is a refusal, after which nothing is written or asked', async (data, mutation) => {
  const requests = fakeApi(() => jsonResponse({ data }));
  const update = jest.fn();
  const sending = send(mutation as typeof SAVE_LISTING, sampleVariables(mutation) as { id: string }, {
    update,
  });

  expect(getErrorKind(await sending.catch((error) => error))).toBe('refused');
  expect(update).not.toHaveBeenCalled();
  expect(requests).toHaveLength(1);
});

test('the accepted answer reaches the cache’s update and the caller', async () => {
  const accepted = { __typename: 'HideListingSuccess', listingId: '7' };
  fakeApi(() => jsonResponse({ data: { hideListing: accepted } }));
  const update = jest.fn();

  expect(await send(HIDE_LISTING, { input: { listingId: '7' } }, { update })).toEqual(accepted);
  expect(update.mock.lastCall?.[1]).toEqual(accepted);
});

test('Android’s HTTP client hears of a change’s limit, and gives up a second earlier', async () => {
  const requests = fakeApi(({ query }) => jsonResponse({ data: sampleAnswer(parse(query)) }));
  await send(SAVE_LISTING, { id: '7' });
  await send(SAVE_LISTING, { id: '7' }, { context: { timeout: 60_000 } });
  await client.query({ query: USER });
  const limits = requests.map(({ headers }) => headers.get('x-quarvo-change-limit'));
  expect(limits).toEqual(['14000', '59000', null]);
});

test('why a mutation was refused is told for that mutation only', async () => {
  fakeApi(() => jsonResponse({ data: { hideListing: REFUSAL } }));
  const error = await send(HIDE_LISTING, { input: { listingId: '7' } }).catch((reason: unknown) => reason);

  expect(getRefusal(error, HIDE_LISTING)?.errorCode).toBe('UNKNOWN');
  expect(getRefusal(error, UNHIDE_LISTING)).toBeUndefined();
  expect(getRefusal(new Error('Offline'), HIDE_LISTING)).toBeUndefined();
});

describe('crash reporting hears of a refusal', () => {
  const reporter = jest.fn();
  beforeAll(() => setCrashReporter(reporter));
  beforeEach(() => reporter.mockClear());

  const WORDS = 'ada@example.com is no address';

  test.each([
    ['refused', { data: { hideListing: { ...REFUSAL, message: WORDS } } }, 200],
    ['refused', { errors: [{ message: WORDS, extensions: { code: 'BAD_USER_INPUT' } }] }, 200],
    ['server', { errors: [{ message: WORDS }] }, 200],
    ['server', { message: WORDS }, 500],
  ])('once, by operation and kind (%s), and never in the server’s words', async (kind, body, status) => {
    fakeApi(() => jsonResponse(body, { status }));
    const error = await send(HIDE_LISTING, { input: { listingId: '7' } }).catch((reason: unknown) => reason);
    logger.captureException(error);

    expect(reporter.mock.calls).toEqual([
      [expect.objectContaining({ name: 'Refused HideListing' }), { operation: 'HideListing', kind }],
    ]);
    expect(String(reporter.mock.calls[0]?.[0])).not.toContain(WORDS);
  });

  test('unless it is an ordinary answer', async () => {
    fakeApi(() => jsonResponse({ data: { hideListing: REFUSAL } }));
    const isOrdinary = (error: unknown) => getRefusal(error, HIDE_LISTING) !== undefined;
    const sending = send(HIDE_LISTING, { input: { listingId: '7' } }, { isOrdinary });
    await expect(sending).rejects.toThrow();
    expect(reporter).not.toHaveBeenCalled();
  });
});
