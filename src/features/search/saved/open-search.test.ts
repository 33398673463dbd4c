import { SEARCH_TYPE } from '@/config';
import type { StoredSavedSearch } from '@/features/search/labels';
import { selectFilterValue } from '@/state/search';
import { store } from '@/state/store';

import { openKeptSearch, openSavedSearchInLastOrder } from './open-search';

const search = {
  kind: 'saved',
  id: '41',
  filters: { section: SEARCH_TYPE.FOR_SALE, bedsMin: '3' },
} as StoredSavedSearch;

test('the next search starts from a saved one that was run, not from one whose news were looked at', () => {
  const getBedrooms = () => selectFilterValue('minBedrooms')(store.getState());
  openSavedSearchInLastOrder(search);
  expect(getBedrooms()).toBe('');
  openKeptSearch(search);
  expect(getBedrooms()).toBe('3');
});
