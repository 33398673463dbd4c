import type { SearchSortOrder } from '@/config';
import {
  filtersOptions,
  forSaleFiltersData,
  toRentFiltersData,
  type SearchParamsFilters,
} from '@/state/search-filters';
import { createAppStore } from '@/state/store';

import {
  allFiltersSelector,
  forSaleFiltersSelector,
  resetForSaleFilters,
  resetToRentFilters,
  selectFilters,
  selectSortOrder,
  setFilters,
  setSortOrder,
  toRentFiltersSelector,
  updateFilter,
} from '.';

const load = (filters: Partial<SearchParamsFilters>) =>
  setFilters({
    page: 1,
    filters: { section: 'for-sale', location: { value: '', identifier: '' }, ...filters },
  });

test('the price ladders reach their ends', () => {
  const { maxPrice, minPriceMonthly } = filtersOptions;
  expect([maxPrice.options?.length, minPriceMonthly.options?.length]).toEqual([84, 42]);
  expect(maxPrice.options?.at(-2)).toEqual({ label: '£12,500,000', value: '12500000' });
  expect(minPriceMonthly.options?.at(11)).toEqual({ label: '£1,250 pcm', value: '1250' });
});

test('changing one filter keeps its options and leaves the other entries untouched', () => {
  const store = createAppStore();
  const before = selectFilters(store.getState());
  store.dispatch(updateFilter('radius', '3'));
  const after = selectFilters(store.getState());

  expect(after.radius).toEqual({ ...before.radius, selectedValue: '3' });
  expect(after.minPrice).toBe(before.minPrice);
});

test('loading a search leaves the entries whose value it keeps untouched', () => {
  const store = createAppStore();
  const before = selectFilters(store.getState());
  store.dispatch(load({ priceMin: '0', priceMax: '0', radius: '3' }));
  const after = selectFilters(store.getState());

  const changed = Object.entries(after).filter(
    ([key, entry]) => entry !== before[key as keyof typeof before],
  );
  expect(changed).toEqual([['radius', { ...before.radius, selectedValue: '3' }]]);
});

test.each<[Partial<SearchParamsFilters>, object]>([
  [
    { section: 'to-rent', priceMin: '500', isSharedOwnership: 'true' },
    { priceMin: '500', priceMax: '', isSharedOwnership: '' },
  ],
  [
    { propertySubType: ['', 'flats'], tenure: [] },
    { propertySubType: ['flats'], tenure: [''], feature: [''] },
  ],
  [
    { bedsMin: '0', isAuction: 'false', includeSold: true },
    { bedsMin: '0', bedsMax: '', isAuction: 'false', includeSold: true },
  ],
  [{ newHomes: '' }, { newHomes: 'include', furnishedState: 'Any', chainFree: false }],
])('loading %j', (filters, expected) => {
  const store = createAppStore();
  store.dispatch(load(filters));
  expect(allFiltersSelector(store.getState())).toMatchObject(expected);
});

test.each([
  ['rent', 'to-rent', { priceMin: '0', priceMax: '0' }, { priceMin: '900', priceMax: '1500' }],
  ['sale price', 'for-sale', { priceMin: '900', priceMax: '1500' }, { priceMin: '0', priceMax: '0' }],
] as const)('a loaded %s leaves the other section without a price', (_what, section, forSale, toRent) => {
  const store = createAppStore();
  for (const filter of ['minPrice', 'maxPrice', 'minPriceMonthly', 'maxPriceMonthly'] as const)
    store.dispatch(updateFilter(filter, '2000'));
  store.dispatch(load({ section, priceMin: '900', priceMax: '1500' }));
  expect(forSaleFiltersSelector(store.getState())).toMatchObject(forSale);
  expect(toRentFiltersSelector(store.getState())).toMatchObject(toRent);
});

test.each<[SearchSortOrder, string[], string[], SearchSortOrder]>([
  ['recommended', [], ['garden'], 'sort_semantic'],
  ['newest_listings', [], ['garden'], 'newest_listings'],
  ['recommended', ['pool'], ['garden'], 'recommended'],
  ['sort_semantic', ['garden'], [], 'recommended'],
])('%s with ideal features going from %j to %j becomes %s', (before, had, has, after) => {
  const store = createAppStore();
  store.dispatch(load({ semanticKeywords: had }));
  store.dispatch(setSortOrder(before));
  store.dispatch(load({ semanticKeywords: has }));
  expect(selectSortOrder(store.getState())).toBe(after);
});

test('clearing restores the defaults but keeps the section and the ideal features', () => {
  const store = createAppStore();
  store.dispatch(
    load({
      section: 'to-rent',
      bedsMin: '2',
      petsAllowed: true,
      chainFree: true,
      semanticKeywords: ['pool'],
    }),
  );
  store.dispatch(resetToRentFilters());
  store.dispatch(resetForSaleFilters());

  const state = store.getState();
  expect([forSaleFiltersSelector(state), toRentFiltersSelector(state)]).toEqual([
    forSaleFiltersData,
    toRentFiltersData,
  ]);
  expect(selectFilters(state)).toMatchObject({
    section: { selectedValue: 'to-rent' },
    semanticKeywords: { selectedValue: ['pool'] },
  });
});
