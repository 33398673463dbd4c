/*
 * Checks which chosen filters selectSectionFilters lets through, depending on the lists of tags,
 * the section and the search being edited. Each test loads a search into a fresh store, may change
 * a filter, and compares part of the result, so filters that an expectation doesn't name are
 * ignored.
 */
import { initialState, setFilters, updateFilter } from '@/state/search';
import type { SearchFilters, SearchParams } from '@/state/search-filters';
import { createAppStore } from '@/state/store';

import { selectSectionFilters } from './select-section-filters';

const tag = (key: string, active = true) => ({ key, name: key, active });
/**
 * The cellar tag is inactive for rent, so it counts as not offered there.
 */
const LISTS = { smartTags: [tag('loft'), tag('cellar')], smartTagsRent: [tag('loft'), tag('cellar', false)] };

/** As links of the web site ask for them, beside one that the app offers too. */
const FROM_WEB_SITE: SearchFilters = {
  feature: ['has_garden', 'has_fireplace'],
  tenure: ['freehold', 'commonhold'],
  propertySubType: ['flats', 'studio'],
  smartTags: ['loft', 'moat'],
  added: '2_days',
  propertyType: 'castle',
  buyerIncentive: 'deposit_unlock',
};
/**
 * What remains of FROM_WEB_SITE without its own search: lists lose the unknown words, and single
 * values become empty.
 */
const WITH_CONTROLS: SearchFilters = {
  feature: ['has_garden'],
  tenure: ['freehold'],
  propertySubType: ['flats'],
  smartTags: ['loft'],
  added: '',
  propertyType: '',
  buyerIncentive: '',
};

const forSale = (filters: SearchFilters): SearchParams => ({
  page: 1,
  filters: { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' }, ...filters },
});

/**
 * A list left out of the second argument stays as initialState has it.
 */
function load(search: SearchParams, lists: Partial<typeof LISTS> = LISTS) {
  const store = createAppStore({ search: { ...initialState, ...lists } });
  store.dispatch(setFilters(search));
  return store;
}

test('what no control offers stays with the search that brought it, and reaches no later one', () => {
  const linked = forSale(FROM_WEB_SITE);
  const state = load(linked).getState();
  // The same state is read three times, and only the edited search differs: the linked one, none,
  // and one without these filters.
  expect(selectSectionFilters(state, linked)).toMatchObject(FROM_WEB_SITE);
  expect(selectSectionFilters(state)).toMatchObject(WITH_CONTROLS);
  expect(selectSectionFilters(state, forSale({}))).toMatchObject(WITH_CONTROLS);
});

// The edited search is for sale, so after the switch it vouches for nothing. A loaded rent list
// then removes cellar, while a missing one lets both tags through.
test.each([
  ['those that its list lacks', LISTS, ['loft']],
  ['none before its list has loaded', { smartTags: LISTS.smartTags }, ['loft', 'cellar']],
])('of the property features a search loses in another section %s', (_what, lists, smartTags) => {
  const search = forSale({ smartTags: ['loft', 'cellar'] });
  const store = load(search, lists);
  store.dispatch(updateFilter('section', 'to-rent'));
  expect(selectSectionFilters(store.getState(), search)).toMatchObject({ smartTags });

  // The selector trims its result and not the store, so switching back brings both tags out again.
  store.dispatch(updateFilter('section', 'for-sale'));
  expect(selectSectionFilters(store.getState(), search)).toMatchObject({ smartTags: ['loft', 'cellar'] });
});

test('a search to edit takes on no feature of the other section, also while its list is loading', () => {
  const store = load(forSale({ smartTags: ['loft', 'cellar'] }), {});
  store.dispatch(updateFilter('section', 'to-rent'));
  const { page, filters } = forSale({ smartTags: ['loft'] });
  const toRent: SearchParams = { page, filters: { ...filters, section: 'to-rent' } };
  // Here the edited search is of the chosen section, so its own loft is known even without a list,
  // and cellar is dropped.
  expect(selectSectionFilters(store.getState(), toRent)).toMatchObject({ smartTags: ['loft'] });
});

// The 1800 seconds are the 30 minutes; with no transport type the duration is emptied too.
test.each([
  ['cycling', { duration: '1800', transportType: 'cycling' }],
  ['', { duration: '', transportType: '' }],
])('30 minutes with the transport type "%s" are searched as %j', (transportType, searched) => {
  const search = forSale({ duration: '1800', transportType: 'cycling' });
  const store = load(search);
  store.dispatch(updateFilter('transportType', transportType));
  expect(selectSectionFilters(store.getState(), search)).toMatchObject(searched);
});
