import { ALL_HIDDEN_LISTING_IDS } from '@/graphql';
import { client, endSession } from '@/services/network';
import { searchStorage } from '@/storage';
import { logger } from '@/utils/logger';
import { fakeApi, jsonResponse } from '@test/fake-api';

import { hiddenIds } from './hidden-list';
import { migrateHiddenListings } from './migrate-hidden-listings';

const records = Array.from({ length: 25 }, (_, index) => ({ id: `${index + 1}`, note: 'kept as it is' }));

const refuse = (errorCode: string) => () =>
  jsonResponse({ data: { hideListing: { __typename: 'HiddenListingError', errorCode } } });

async function migrate(list: string, failures: Record<string, () => Response> = {}) {
  searchStorage.set('hidden_listings', list);
  const startedAt = Date.now();
  const requests = fakeApi(({ variables }) => {
    const { listingId } = variables.input as { listingId: string };
    const stored = { hideListing: { __typename: 'HideListingSuccess', listingId } };
    return failures[listingId]?.() ?? jsonResponse({ data: stored });
  });
  await Promise.all([migrateHiddenListings(), jest.runAllTimersAsync()]);

  const answer = client.readQuery({ query: ALL_HIDDEN_LISTING_IDS })?.allHiddenListingIds;
  return {
    requests: requests.length,
    hidden: answer?.__typename === 'AllHiddenListingIdsSuccess' ? answer.hiddenListingIds.length : 0,
    waited: Date.now() - startedAt,
    kept: searchStorage.getString('hidden_listings'),
    marker: searchStorage.getString('hidden_listings_migrated'),
  };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await client.clearStore();
  client.writeQuery({
    query: ALL_HIDDEN_LISTING_IDS,
    data: { allHiddenListingIds: { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds: [] } },
  });
  jest.spyOn(logger, 'error').mockImplementation();
  searchStorage.clearAll();
});

test.each(['[]', '{}', '[{"id":1},null]', 'not JSON'])('is done at once with %s', async (list) => {
  expect(await migrate(list)).toEqual({ requests: 0, hidden: 0, waited: 0, marker: 'true' });
});

const rest = (from: number, to?: number) => JSON.stringify(records.slice(from, to));

test.each([
  ['all arrive', {}, { requests: 25, hidden: 25, waited: 1000, marker: 'true' }],
  [
    'one is lost',
    { 3: () => jsonResponse({}, { status: 500 }) },
    { requests: 25, hidden: 24, waited: 1000, kept: rest(2, 3) },
  ],
  [
    'the server refuses one',
    { 3: refuse('INTERNAL_ERROR') },
    { requests: 25, hidden: 24, waited: 1000, kept: rest(2, 3) },
  ],
  [
    'the server says stop',
    { 13: () => jsonResponse({}, { status: 429 }) },
    { requests: 13, hidden: 12, waited: 500, kept: rest(12) },
  ],
  [
    'the user signs out, whose homes are nothing to the next one',
    {
      3: () => {
        endSession();
        void client.clearStore();
        return jsonResponse({ data: { hideListing: { __typename: 'HideListingSuccess', listingId: '3' } } });
      },
    },
    { requests: 3, hidden: 0, waited: 0, kept: rest(3) },
  ],
  [
    'the user signs out and an answer is lost',
    {
      3: () => {
        endSession();
        return jsonResponse({}, { status: 500 });
      },
    },
    { requests: 3, hidden: 2, waited: 0, kept: rest(2) },
  ],
  [
    'the session is over',
    { 13: refuse('UNAUTHORIZED') },
    { requests: 13, hidden: 12, waited: 500, kept: rest(12) },
  ],
])('when %s', async (_, failures, outcome) => {
  expect(await migrate(JSON.stringify(records), failures)).toEqual(outcome);
});

test('notes each home that has arrived, as the app may be closed before the last', async () => {
  let kept: string | undefined;
  const noteKept = () => {
    kept = searchStorage.getString('hidden_listings');
    return jsonResponse({}, { status: 429 });
  };
  await migrate(JSON.stringify(records), { 3: noteKept });
  expect(kept).toBe(rest(2));
});

test('before the server’s list has come, homes are hidden at once and not taken for that list', async () => {
  await client.clearStore();
  expect(await migrate(rest(0, 2))).toMatchObject({ requests: 2, hidden: 0, marker: 'true' });
  expect([...hiddenIds.get()]).toEqual(['1', '2']);
});

test('never runs again once it is done', async () => {
  searchStorage.set('hidden_listings_migrated', 'true');
  expect(await migrate('[{"id":"1"}]')).toMatchObject({ requests: 0, kept: '[{"id":"1"}]' });
});
