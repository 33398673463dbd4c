/*
 * Checks which saved search findSavedSearchId picks for the filters on show. It is given the list
 * from the server and the notes left by noteSavedSearch and noteOpenedSearch. The tests go from
 * the list alone, through notes alone, to cases where the two differ or the list shows two
 * searches alike.
 */
import type { StoredSavedSearch } from '@/features/search/labels';
import type { SearchParamsFilters } from '@/state/search-filters';
import { storage } from '@/storage';

import { findSavedSearchId, noteOpenedSearch, noteSavedSearch } from './find-saved-search';
import { getSavedSearchNotes } from './saved-search-notes';

const OXFORD = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;
const COMMUTE = { ...OXFORD, duration: '1800', transportType: 'cycling' };
const RENT = { priceFrequency: 'per_week', priceMax: '500' };

/**
 * The defaults describe a plain Oxford search for sale, so a test passes just the filters that set
 * its search apart.
 */
const saved = (id: string, filters: Partial<StoredSavedSearch['filters']>): StoredSavedSearch => ({
  kind: 'saved',
  id,
  name: id,
  searchFp: id,
  alerts: [],
  descriptionBulletsShort: [],
  updatedOn: '2026-01-01T00:00:00Z',
  // As the server answers them.
  filters: {
    section: 'for-sale',
    geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford, Oxfordshire' },
    newHomes: 'include',
    radius: '0',
    tenure: [],
    furnishedState: '',
    includeRetirementHomes: true,
    includeSharedOwnership: true,
    includeSharedAccommodation: true,
    ...filters,
  },
});

const LIST = [
  saved('types', { propertySubType: ['flats', 'terraced'] }),
  saved('rent', { section: 'to-rent', ...RENT }),
  saved('area', { polyenc: ['a|b'] }),
  saved('plain', {}),
];

/**
 * Passing undefined as searches gives LIST, as default parameters do. A test without a list has to
 * call findSavedSearchId itself.
 */
const find = (filters: Partial<SearchParamsFilters>, searches: StoredSavedSearch[] | undefined = LIST) =>
  findSavedSearchId({ ...OXFORD, ...filters }, searches, getSavedSearchNotes());

// A note left behind by one test could change the answer in the next.
beforeEach(() => storage.clearAll());

// A row holds the expected id, the case in words, and the filters laid over OXFORD. In the weekly
// row, 2250 is 4.5 times the saved 500. The other place keeps the value Oxford, so the identifier
// alone tells the two apart.
test.each<[string | undefined, string, Partial<SearchParamsFilters>]>([
  ['plain', 'one made in the filters', { tenure: [''], radius: '0', furnishedState: 'Any', priceMin: '0' }],
  ['plain', 'its map', { viewType: 'map' }],
  ['plain', 'one with a filter left over from the other section', { petsAllowed: true }],
  ['types', 'the same types in another order', { propertySubType: ['terraced', 'flats'] }],
  ['rent', 'a weekly rent, which the results show by month', { section: 'to-rent', priceMax: '2250' }],
  ['area', 'an area from the map', { polyenc: 'a%7Cb' }],
  [undefined, 'another filter', { bedsMin: '2' }],
  [undefined, 'another place', { location: { identifier: 'bath', value: 'Oxford' } }],
  [undefined, 'ideal features', { semanticKeywords: ['Garden'] }],
  [undefined, 'the new homes among the results', { newHomes: 'only', isDevelopment: 'true' }],
])('%s is found by %s', (id, _what, filters) => expect(find(filters)).toBe(id));

test('before the list is there, what was saved or opened on this phone is known, and nothing else', () => {
  const answer = () => findSavedSearchId(OXFORD, undefined, getSavedSearchNotes());
  expect(answer()).toBeUndefined();
  noteSavedSearch(OXFORD, 'plain');
  expect(answer()).toBe('plain');
  expect(findSavedSearchId({ ...OXFORD, bedsMin: '2' }, undefined, getSavedSearchNotes())).toBeUndefined();
  // An empty list is an answer, unlike undefined, and outweighs the note made above.
  expect(find({}, [])).toBeUndefined();
});

test('a search saved with a travel time, which the list leaves out, is not the one without', () => {
  const listed = [saved('commute', {})];
  // The listed search shows no travel time, so this note is what tells it from a plain Oxford
  // search.
  noteSavedSearch(COMMUTE, 'commute');
  expect(find(COMMUTE, listed)).toBe('commute');
  expect(find({}, listed)).toBeUndefined();
});

test('opening a search whose travel time the list left out does not make it the plain one', () => {
  noteSavedSearch(OXFORD, 'plain');
  noteSavedSearch(COMMUTE, 'commute');
  // Opened with the filters as the list shows them, without the travel time. What was noted on
  // saving has to survive this.
  noteOpenedSearch(OXFORD, 'commute');
  expect(find({}, [saved('commute', {}), saved('plain', {})])).toBe('plain');
});

test('of two searches that the list shows alike, the one opened last is on show', () => {
  const alike = [saved('commute', {}), saved('plain', {})];
  // Going back to commute at the end shows that neither the order of the list nor the first
  // opening decides.
  for (const id of ['commute', 'plain', 'commute']) {
    noteOpenedSearch(OXFORD, id);
    expect(find({}, alike)).toBe(id);
  }
});
