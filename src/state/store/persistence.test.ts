import { AppState } from 'react-native';

import { updateHousePricesFilter } from '@/state/house-prices';
import { readSlice } from '@/state/persistence';
import { addRecentListingSearchLocation, addRecentPropertySearchLocation } from '@/state/recent-locations';
import { setFilters, setSavedSearchId, setSmartTags, setSortOrder, updateFilter } from '@/state/search';
import { filtersOptions, forSaleFiltersData } from '@/state/search-filters';
import { initFromLeadData, setAnswer } from '@/state/serious-buyer';
import { addRecentSearch } from '@/state/user';
import { storage, type SliceKey } from '@/storage';
import { logger } from '@/utils/logger';

import { createAppStore, startPersistence, type RootState } from '.';
import { PERSISTENCE, SLICE_NAMES } from './store';

const RECORD_KEYS: [keyof RootState, `persist:${SliceKey}`][] = [
  ['user', 'persist:quarvo-search-filters'],
  ['recentLocations', 'persist:quarvo-recent-locations'],
  ['search', 'persist:quarvo-search'],
  ['housePrices', 'persist:quarvo-house-prices'],
  ['seriousBuyer', 'persist:nusk-serious-buyer'],
];

const captureException = jest.spyOn(logger, 'captureException');

const encode = (fields: object) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)])),
  );

async function launch() {
  const store = createAppStore();
  await startPersistence(store);
  jest.runAllTimers();
  return store;
}

async function launchAndChangeEverySlice() {
  const store = await launch();
  const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
  store.dispatch(
    addRecentSearch({
      kind: 'recent',
      id: '1',
      filters: { ...forSaleFiltersData, section: 'for-sale', geoSuggestion },
    }),
  );
  store.dispatch(addRecentListingSearchLocation(geoSuggestion));
  store.dispatch(addRecentPropertySearchLocation(geoSuggestion));
  store.dispatch(updateFilter('minBedrooms', '2'));
  store.dispatch(setSmartTags([{ key: 'patio', name: 'Patio', active: true }]));
  store.dispatch(updateHousePricesFilter('propertyType', 'D'));
  store.dispatch(initFromLeadData('first_time_buyer', true));
  store.dispatch(setAnswer('annualIncome', 40000));
  jest.runAllTimers();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  storage.clearAll();
  captureException.mockClear();
});

test('every slice survives a restart, but not the link to a saved search', async () => {
  const store = await launchAndChangeEverySlice();
  store.dispatch(
    setFilters({
      page: 1,
      filters: { section: 'to-rent', bedsMax: '0', location: { value: '', identifier: '' } },
    }),
  );
  const before = store.getState();
  store.dispatch(setSavedSearchId('7'));
  jest.runAllTimers();

  expect((await launch()).getState()).toMatchObject(before);
  expect(captureException).not.toHaveBeenCalled();
});

test('all that changes is one write, two seconds after the last change', async () => {
  const store = await launch();
  const write = jest.spyOn(storage, 'set');
  for (const beds of '1234') {
    jest.advanceTimersByTime(1999);
    store.dispatch(updateFilter('minBedrooms', beds));
    store.dispatch(setSortOrder('newest_listings'));
    store.dispatch(setSmartTags([]));
  }
  jest.advanceTimersByTime(1999);
  expect(write).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(write).toHaveBeenCalledTimes(1);
  expect((await launch()).getState()).toEqual(store.getState());

  store.dispatch(setSavedSearchId('7'));
  jest.runAllTimers();
  expect(write).toHaveBeenCalledTimes(1);
});

test('leaving the app does not wait for the write', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = await launch();
  store.dispatch(updateFilter('minBedrooms', '5'));
  listen.mock.lastCall![1]('background');
  expect((await launch()).getState().search.filters.minBedrooms.selectedValue).toBe('5');
});

describe.each(RECORD_KEYS)('a damaged %s record', (slice, key) => {
  const wrongShapes = {
    recentSearches: {},
    listingsSearchLocations: 'x',
    filters: { radius: { selectedValue: 5 } },
    annualIncome: [],
  };

  test.each([
    ['not JSON', '{"annualIncome":"40000'],
    ['no record', '[1]'],
    ['a foreign record', '{"a":"1"}'],
    ['of the wrong shape', encode({ ...wrongShapes, _persist: { version: 9 } })],
  ])('that is %s resets its own slice and is reported once', async (_, text) => {
    const fresh = (await launch()).getState();
    const changed = (await launchAndChangeEverySlice()).getState();
    storage.set(key, text);

    expect((await launch()).getState()).toEqual({ ...changed, [slice]: fresh[slice] });
    await launch();
    expect(captureException).toHaveBeenCalledTimes(1);
    expect(String(captureException.mock.calls[0]?.[0])).not.toContain('40000');
  });
});

test.each([
  ['persist:quarvo-search-filters', 'recentSearches', { id: '0', filters: { section: 'to-buy' } }],
  ['persist:quarvo-recent-locations', 'listingsSearchLocations', null],
  ['persist:quarvo-search', 'smartTags', { key: 'patio' }],
] as const)('in %s, an entry of another shape among the %s costs no other', async (key, list, entry) => {
  const before = (await launchAndChangeEverySlice()).getState();
  const stored: Record<string, string> = JSON.parse(storage.getString(key)!);
  storage.set(
    key,
    JSON.stringify({ ...stored, [list]: stored[list]!.replace('[', `[${JSON.stringify(entry)},`) }),
  );

  expect((await launch()).getState()).toEqual(before);
});

test.each(SLICE_NAMES)('a step that %s gets next runs on what phones hold today', async (name) => {
  await launchAndChangeEverySlice();
  const step = jest.fn((record: object) => ({ ...record }));
  const slice = PERSISTENCE[name];
  await readSlice({ ...slice, migrations: [...slice.migrations, step] });
  expect(step).toHaveBeenCalledTimes(1);
});

test.each([
  ['section', { filters: { section: { selectedValue: 'to-buy' }, keywords: { selectedValue: 'garden' } } }],
  ['sort order', { filters: { keywords: { selectedValue: 'garden' } }, sortOrder: 'oldest' }],
])('an unknown stored %s resets the search', async (_, fields) => {
  const fresh = (await launch()).getState().search;
  storage.set('persist:quarvo-search', encode({ ...fields, _persist: { version: 9 } }));

  expect((await launch()).getState().search).toEqual(fresh);
});

describe('a search record of an earlier version', () => {
  async function restore(version: number | undefined, fields: object) {
    storage.set('persist:quarvo-search', encode({ filters: {}, ...fields, _persist: { version } }));
    return (await launch()).getState().search;
  }

  test('without a version runs every step and keeps what no step names', async () => {
    const keywords = { selectedValue: 'garden' };
    const { filters } = await restore(undefined, {
      filters: { keywords, isAuction: { selectedValue: true }, feature: { selectedValue: 'old' } },
    });

    expect(filters).toMatchObject({
      keywords,
      feature: filtersOptions.feature,
      sizeSqft: filtersOptions.sizeSqft,
    });
    expect(filters.isAuction).toEqual({ label: 'Auction', selectedValue: '' });
    expect(filters).not.toHaveProperty('sizeSqFt');
  });

  test.each([
    [8, 'largest_size', 'recommended'],
    [8, 'newest_listings', 'newest_listings'],
    [9, 'smallest_size', 'smallest_size'],
  ])('version %i sorted by %s comes back sorted by %s', async (version, sortOrder, expected) => {
    expect((await restore(version, { sortOrder })).sortOrder).toBe(expected);
  });
});
