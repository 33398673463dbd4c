import type { SearchRecord } from '@/navigation';
import type { SearchParamsFilters } from '@/state/search-filters';

import { changeSearch } from './change-search';

const OXFORD = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };

const found = (semanticKeywords?: string[]): SearchRecord => ({
  geoSuggestion: OXFORD,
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
    expect(changeSearch(found(features), { filters })).toEqual({
      geoSuggestion: OXFORD,
      isOrderChosen: isChosen,
      filterParams: { page: 1, sortOrder, filters: { ...found(features).filterParams.filters, ...filters } },
    });
  },
);
