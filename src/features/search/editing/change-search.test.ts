import type { SearchRecord } from '@/navigation';
import type { SearchParamsFilters } from '@/state/search-filters';

import { changeSearch } from './change-search';

const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };

const saved = (semanticKeywords?: string[]): SearchRecord => ({
  key: 'oxford',
  geoSuggestion: OXFORD,
  savedSearchId: '41',
  isOrderChosen: true,
  filterParams: {
    page: 3,
    sortOrder: 'lowest_price',
    filters: { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' }, semanticKeywords },
  },
});

test.each<[string, string[] | undefined, Partial<SearchParamsFilters>, string, boolean]>([
  ['another filter', ['Garden'], { bedsMin: '2' }, 'lowest_price', true],
  ['the same ideal features', ['Garden'], { semanticKeywords: ['Garden'] }, 'lowest_price', true],
  ['other ideal features', ['Garden'], { semanticKeywords: ['Pond'] }, 'sort_semantic', false],
  ['no ideal features', ['Garden'], { semanticKeywords: undefined }, 'recommended', false],
])(
  '%s makes another search, in the order that belongs to it',
  (_what, features, filters, sortOrder, isChosen) => {
    expect(changeSearch(saved(features), { filters })).toEqual({
      key: expect.not.stringMatching('oxford'),
      geoSuggestion: OXFORD,
      savedSearchId: undefined,
      isOrderChosen: isChosen,
      filterParams: { page: 1, sortOrder, filters: { ...saved(features).filterParams.filters, ...filters } },
    });
  },
);
