import { SEARCH_TYPE } from '@/config';
import type { StoredSavedSearch } from '@/features/search/labels';
import { selectFilterValue } from '@/state/search';
import { store } from '@/state/store';

import { openKeptSearch, openSavedSearchInLastOrder } from './open-search';

const search = {
  kind: 'saved',
  id: '41',
  filters: {
    section: SEARCH_TYPE.TO_RENT,
    bedsMin: '3',
    priceFrequency: 'per_week',
    priceMin: '300',
    priceMax: '500',
  },
} as StoredSavedSearch;

test('the next search starts from a saved one that was run, not from one whose news were looked at', () => {
  const filters = ['minBedrooms', 'minPriceMonthly', 'maxPriceMonthly'] as const;
  const getValues = () => filters.map((filter) => selectFilterValue(filter)(store.getState()));
  openSavedSearchInLastOrder(search);
  expect(getValues()).toEqual(['', '0', '0']);
  openKeptSearch(search);
  expect(getValues()).toEqual(['3', '1300', '2167']);
});
