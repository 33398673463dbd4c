import type { StoredSavedSearch } from '@/features/search/labels';
import type { SearchParamsFilters } from '@/state/search-filters';

import { findAlike } from './find-alike';

const OXFORD = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;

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
  saved('rent', { section: 'to-rent', priceFrequency: 'per_week', priceMax: '500' }),
  saved('area', { polyenc: ['a|b'] }),
  saved('plain', {}),
];

test.each<[string | undefined, string, Partial<SearchParamsFilters>]>([
  ['plain', 'one made in the filters', { tenure: [''], radius: '0', furnishedState: 'Any', priceMin: '0' }],
  ['plain', 'one with a filter left over from the other section', { petsAllowed: true }],
  ['plain', 'ideal features, which are not saved', { semanticKeywords: ['Garden'] }],
  ['types', 'the same types in another order', { propertySubType: ['terraced', 'flats'] }],
  ['area', 'an area from the map', { polyenc: 'a%7Cb' }],
  [undefined, 'a monthly rent that only rounds to the weekly one', { section: 'to-rent', priceMax: '2250' }],
  [undefined, 'a travel time', { duration: '1800', transportType: 'cycling' }],
  [undefined, 'another filter', { bedsMin: '2' }],
  [undefined, 'another place', { location: { identifier: 'bath', value: 'Oxford' } }],
])('%s looks like %s', (id, _what, filters) =>
  expect(findAlike({ ...OXFORD, ...filters }, LIST)?.id).toBe(id),
);
