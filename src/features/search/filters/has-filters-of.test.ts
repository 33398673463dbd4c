/*
 * Checks hasFiltersOf against a real store: a search is loaded, some filters are changed, and the
 * store is asked whether it still makes that search. Each call of load builds a store of its own,
 * so no case sees the changes of another.
 */
import { initialState, setFilters, updateFilter } from '@/state/search';
import type { FilterKey, FilterValues, SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { createAppStore } from '@/state/store';

import { hasFiltersOf } from './has-filters-of';

const search = (filters: Partial<SearchParamsFilters>): SearchParams => ({
  page: 1,
  filters: { section: 'for-sale', location: { value: '', identifier: '' }, ...filters },
});

const tags = (...keys: string[]) => keys.map((key) => ({ key, name: key, active: true }));

function load(loaded: SearchParams) {
  // Both sections offer loft, but moat is for sale only, which lets a test choose a tag that the
  // rent section drops.
  const lists = { smartTags: tags('loft', 'moat'), smartTagsRent: tags('loft') };
  const store = createAppStore({ search: { ...initialState, ...lists } });
  store.dispatch(setFilters(loaded));
  const change = <Key extends FilterKey>(key: Key, value: FilterValues[Key]) =>
    store.dispatch(updateFilter(key, value));
  const isUnchanged = () => hasFiltersOf(store.getState(), loaded);
  return { change, isUnchanged };
}

test.each<[FilterKey, string | string[], boolean]>([
  ['feature', [], true],
  ['propertySubType', ['flats', 'terraced'], true],
  ['propertySubType', ['flats'], false],
  ['maxPrice', '0', true],
  ['radius', '0', true],
  ['minBedrooms', '0', false],
  ['keywords', '0', false],
  ['section', 'to-rent', false],
])('with %s back at %j, the search is unchanged: %s', (key, value, expected) => {
  // The loaded order is the reverse of the one in the table's second row, so that row passes only
  // if order is ignored.
  const { change, isUnchanged } = load(search({ propertySubType: ['terraced', 'flats'] }));
  change(key, value);
  expect(isUnchanged()).toBe(expected);
});

test('a search stays as it is whatever is chosen for the other section alone', () => {
  const { change, isUnchanged } = load(
    search({ section: 'to-rent', smartTags: ['loft'], keywords: 'garden' }),
  );
  change('maxPrice', '500000');
  change('tenure', ['freehold']);
  change('smartTags', ['moat', 'loft']);
  // Without the scheme phrases this leaves "garden", the keyword that was loaded.
  change('keywords', '"Own New Rate Reducer" | "Deposit Unlock", garden');
  expect(isUnchanged()).toBe(true);
  // A real change of keyword must still be noticed.
  change('keywords', 'pool');
  expect(isUnchanged()).toBe(false);
});

test.each<Partial<SearchParamsFilters>>([
  { duration: '1800' },
  { section: 'to-rent', keywords: '"Deposit Unlock"' },
  { feature: ['has_fireplace'] },
])('a search that was loaded is unchanged, though the filters cannot make all of %j', (filters) => {
  // The loaded search goes through the same selectors as the store, so whatever they drop is
  // missing on both sides.
  expect(load(search(filters)).isUnchanged()).toBe(true);
});
