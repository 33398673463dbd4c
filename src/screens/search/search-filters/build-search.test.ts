import { SearchSortOrder } from '@/config';
import type { SearchFiltersRouteParams } from '@/navigation';
import type { SearchParamsFilters } from '@/state/search-filters';

import { buildSearch } from './build-search';
import { getSearchResultLabel } from './get-search-result-label';

const geoSuggestion = { geoIdentifier: 'ox1', geoLabel: 'OX1' };
const location = { value: 'OX1', identifier: 'ox1' };
const choices = { section: 'for-sale', filters: { keywords: 'loft' }, isSemanticSearchOn: false } as const;

const editing = (filters: Partial<SearchParamsFilters>): SearchFiltersRouteParams => ({
  geoSuggestion,
  isOrderChosen: true,
  filterParams: {
    page: 2,
    sortOrder: SearchSortOrder.LOWEST_PRICE,
    filters: { section: 'to-rent', location, ...filters },
  },
});

test('the search on show keeps its order, its area and its memory, and takes the chosen filters', () => {
  const route = editing({ polyenc: ['abc'], viewType: 'map', bedsMin: '2' });
  const { search, recentFilters } = buildSearch(route, choices);
  const fields = { section: 'for-sale', polyenc: ['abc'], keywords: 'loft' };

  expect(search).toEqual({
    ...route,
    key: expect.any(String),
    filterParams: { ...route.filterParams, page: 1, filters: { ...fields, location } },
  });
  expect(recentFilters).toEqual({ ...fields, geoSuggestion, category: 'residential' });
});

test.each([
  ['ox1', { radius: '0' }, ['abc']],
  ['ox1', { radius: '0.5' }, []],
  ['ox1', { duration: '1800', transportType: 'walking' }, []],
  ['custom_polygon', { radius: '3' }, ['abc']],
])('a map area around %s, searched with %j, becomes %j', (geoIdentifier, filters, polyenc) => {
  const route = { ...editing({ polyenc: ['abc'] }), geoSuggestion: { ...geoSuggestion, geoIdentifier } };
  expect(buildSearch(route, { ...choices, filters }).search.filterParams.filters.polyenc).toEqual(polyenc);
});

test.each([
  [true, ['Big garden']],
  [false, undefined],
])(
  'a semantic search has no keywords, and with skipSemanticFlow %s the features %j',
  (skipSemanticFlow, kept) => {
    const route = { ...editing({ semanticKeywords: ['Big garden'] }), skipSemanticFlow };
    const { filters } = buildSearch(route, { ...choices, isSemanticSearchOn: true }).search.filterParams;
    expect([filters.keywords, filters.semanticKeywords]).toEqual(['', kept]);
  },
);

test.each<[string | undefined, string, Partial<SearchParamsFilters>, object]>([
  ['41', 'no change', {}, {}],
  ['41', 'no change beside an area', { polyenc: ['abc'] }, {}],
  [undefined, 'a change', {}, { isUnchanged: false }],
  [undefined, 'an area that the radius replaces', { polyenc: ['abc'] }, { filters: { radius: '1' } }],
  [undefined, 'keywords that ideal features replace', {}, { isSemanticSearchOn: true }],
])('the saved search is %s after %s', (savedSearchId, _what, shown, changes) => {
  const route = { ...editing(shown), savedSearchId: '41' };
  const { search } = buildSearch(route, { ...choices, isUnchanged: true, ...changes });
  expect(search.savedSearchId).toBe(savedSearchId);
});

test('a search that is left as it was keeps its own words, and with them its list', () => {
  const route = editing({ category: 'residential', keywords: 'loft' });
  const filters = { keywords: 'loft', isChainFree: false };
  const { search } = buildSearch(route, { ...choices, filters, isUnchanged: true });
  const { polyenc, ...kept } = search.filterParams.filters;
  expect([polyenc, kept]).toEqual([[], route.filterParams?.filters]);
});

test.each([
  [undefined, 'Loading...'],
  [null, 'Apply Filters'],
  [0, 'See 0 homes'],
  [100, 'See 100 homes'],
  [101, 'See 100+ homes'],
])('a count of %s reads %j', (count, label) => {
  expect(getSearchResultLabel(count)).toBe(label);
});
