import { buildSearch } from './build-search';
import { getSearchResultLabel } from './get-search-result-label';

const geoSuggestion = { geoIdentifier: 'ox1', geoLabel: 'OX1' };
const choices = { section: 'for-sale', filters: { keywords: 'loft' }, isSemanticSearchOn: false } as const;

test('the area of a map search stays with the search and with its memory', () => {
  const { filterParams, recentFilters } = buildSearch({ geoSuggestion, polyenc: ['abc'] }, choices);
  const fields = { section: 'for-sale', polyenc: ['abc'], keywords: 'loft' };

  expect(filterParams).toEqual({
    page: 1,
    filters: { ...fields, location: { value: 'OX1', identifier: 'ox1' } },
  });
  expect(recentFilters).toEqual({ ...fields, geoSuggestion, category: 'residential' });
});

test.each([
  ['ox1', { radius: '0' }, ['abc']],
  ['ox1', { radius: '0.5' }, []],
  ['ox1', { duration: '1800', transportType: 'walking' }, []],
  ['custom_polygon', { radius: '3' }, ['abc']],
])('a map area around %s, searched with %j, becomes %j', (geoIdentifier, filters, polyenc) => {
  const route = { geoSuggestion: { ...geoSuggestion, geoIdentifier }, polyenc: ['abc'] };
  expect(buildSearch(route, { ...choices, filters }).filterParams.filters.polyenc).toEqual(polyenc);
});

test.each([
  [true, ['Big garden']],
  [false, undefined],
])(
  'a semantic search has no keywords, and with skipSemanticFlow %s the features %j',
  (skipSemanticFlow, kept) => {
    const existingSemanticFeatures = [{ value: 'Big garden', type: 'popular_feature' as const }];
    const { filters } = buildSearch(
      { geoSuggestion, skipSemanticFlow, existingSemanticFeatures },
      { ...choices, isSemanticSearchOn: true },
    ).filterParams;

    expect([filters.keywords, filters.semanticKeywords]).toEqual(['', kept]);
  },
);

test.each([
  [undefined, 'Loading...'],
  [null, 'Apply Filters'],
  [0, 'See 0 homes'],
  [100, 'See 100 homes'],
  [101, 'See 100+ homes'],
])('a count of %s reads %j', (count, label) => {
  expect(getSearchResultLabel(count)).toBe(label);
});
