import { setFilters, updateFilter } from '@/state/search';
import type { SearchFilters, SearchParams } from '@/state/search-filters';
import { store } from '@/state/store';

import { loadChanges, loadSearch } from './load-search';

const toRent = (filters: SearchFilters): SearchParams => ({
  page: 1,
  filters: { section: 'to-rent', location: { identifier: 'oxford', value: 'Oxford' }, ...filters },
});

const shown = toRent({ bedsMin: '2', petsAllowed: true });

function getChosen() {
  const { section, minBedrooms, petsAllowed, chainFree } = store.getState().search.filters;
  return [section, minBedrooms, petsAllowed, chainFree].map(({ selectedValue }) => selectedValue);
}

beforeEach(() => {
  store.dispatch(setFilters(shown));
  store.dispatch(updateFilter('chainFree', true));
  store.dispatch(updateFilter('section', 'for-sale'));
});

test.each([
  ['the one that was made here keeps', shown, ['to-rent', '2', true, true]],
  ['another one clears', toRent({ bedsMin: '3', petsAllowed: true }), ['to-rent', '3', true, false]],
])('of two searches to rent, %s what was chosen for buying', (_what, search, chosen) => {
  loadSearch(search);
  expect(getChosen()).toEqual(chosen);
});

test('a filter that is taken from a search leaves the store alone', () => {
  loadChanges(shown, { ...shown.filters, bedsMin: '' });
  expect(getChosen()).toEqual(['to-rent', '', true, true]);
});
