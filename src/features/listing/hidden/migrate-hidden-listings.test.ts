import { ServerError } from '@/services/network';
import { searchStorage } from '@/storage';
import { logger } from '@/utils/logger';

import { migrateHiddenListings } from './migrate-hidden-listings';

const records = Array.from({ length: 25 }, (_, index) => ({ id: `${index + 1}`, note: 'kept as it is' }));
const rateLimit = new ServerError('Slow down', { response: new Response('', { status: 429 }), bodyText: '' });

async function migrate(list: string, failures: Record<string, Error> = {}) {
  searchStorage.set('hidden_listings', list);
  const startedAt = Date.now();
  const hide = jest.fn((id: string) => (failures[id] ? Promise.reject(failures[id]) : Promise.resolve()));
  const onMigrated = jest.fn();
  await Promise.all([migrateHiddenListings(hide, onMigrated), jest.runAllTimersAsync()]);

  return {
    requests: hide.mock.calls.length,
    migrated: onMigrated.mock.lastCall?.[0].length,
    waited: Date.now() - startedAt,
    kept: searchStorage.getString('hidden_listings'),
    marker: searchStorage.getString('hidden_listings_migrated'),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(logger, 'error').mockImplementation();
  searchStorage.clearAll();
});

test.each(['[]', '{}', '[{"id":1},null]', 'not JSON'])('is done at once with %s', async (list) => {
  expect(await migrate(list)).toEqual({ requests: 0, waited: 0, marker: 'true' });
});

test.each([
  ['all arrive', {}, { requests: 25, migrated: 25, waited: 1000, marker: 'true' }],
  [
    'one fails',
    { 3: new Error('No') },
    { requests: 25, migrated: 24, waited: 1000, kept: JSON.stringify([records[2]]) },
  ],
  [
    'the server says stop',
    { 13: rateLimit },
    { requests: 13, migrated: 12, waited: 500, kept: JSON.stringify(records.slice(12)) },
  ],
])('when %s', async (_, failures, outcome) => {
  expect(await migrate(JSON.stringify(records), failures)).toEqual(outcome);
});

test('never runs again once it is done', async () => {
  searchStorage.set('hidden_listings_migrated', 'true');
  expect(await migrate('[{"id":"1"}]')).toMatchObject({ requests: 0, kept: '[{"id":"1"}]' });
});
