import { SEARCH_TYPE } from '@/config';
import { getRecentSearches } from '@/state/user';
import { store } from '@/state/store';

import { rememberSearch } from './remember-search';

test('a search is remembered once, however often it is run', () => {
  const location = { identifier: 'oxford', value: 'Oxford' };
  const search = { section: SEARCH_TYPE.FOR_SALE, location };
  rememberSearch({ ...search, bedsMin: '2' });
  rememberSearch(search);
  rememberSearch({ ...search, bedsMin: '2' });
  const remembered = getRecentSearches(store.getState()).map(({ filters }) => filters);
  expect(remembered.map(({ bedsMin }) => bedsMin)).toEqual([undefined, '2']);
  expect(remembered[0]?.geoSuggestion).toEqual({ geoIdentifier: 'oxford', geoLabel: 'Oxford' });
});
