import {
  housePricesFilterSelector,
  initialHousePricesFilterValues,
  resetHousePricesFilters,
  updateHousePricesFilter,
} from '@/state/house-prices';
import {
  addRecentListingSearchLocation,
  addRecentPropertySearchLocation,
  replaceRecentListingSearchLocation,
} from '@/state/recent-locations';
import { initFromLeadData, initialNuskSBFormState, setAnswer } from '@/state/serious-buyer';
import { addRecentSearch, deleteRecentSearch, getRecentSearches, setRecentSearchGeo } from '@/state/user';

import { createAppStore } from '.';

const place = (name: string) => ({ geoIdentifier: name, geoLabel: name.toUpperCase() });

test('five recent searches are kept, and only the newest takes a resolved place', () => {
  const store = createAppStore();
  store.dispatch(setRecentSearchGeo(place('nowhere')));
  for (const id of 'abcdef') {
    store.dispatch(
      addRecentSearch({ kind: 'recent', id, filters: { section: 'for-sale', geoSuggestion: place(id) } }),
    );
  }
  store.dispatch(setRecentSearchGeo(place('oxford')));
  store.dispatch(deleteRecentSearch('d'));

  const places = getRecentSearches(store.getState()).map(
    ({ filters }) => filters.geoSuggestion?.geoIdentifier,
  );
  expect(places).toEqual(['oxford', 'e', 'c', 'b']);
});

test('ten recent places are kept of each kind; a known or corrected one stays where it is', () => {
  const store = createAppStore();
  for (const name of 'abcdefghijkc') {
    store.dispatch(addRecentListingSearchLocation(place(name)));
    store.dispatch(addRecentPropertySearchLocation(place(name)));
  }
  store.dispatch(replaceRecentListingSearchLocation('h', place('x')));
  store.dispatch(replaceRecentListingSearchLocation('unknown', place('y')));

  const { listingsSearchLocations, propertySearchLocations } = store.getState().recentLocations;
  expect(listingsSearchLocations).toEqual([...'kjixgfedcb'].map(place));
  expect(propertySearchLocations).toEqual([...'kjihgfedcb'].map(place));
});

test('house-price filters can be chosen and cleared', () => {
  const store = createAppStore();
  store.dispatch(updateHousePricesFilter('minBedrooms', '0'));
  store.dispatch(updateHousePricesFilter('maxBedrooms', '4'));
  store.dispatch(updateHousePricesFilter('minBathrooms', '1'));
  store.dispatch(updateHousePricesFilter('maxBathrooms', '2'));
  expect(housePricesFilterSelector(store.getState())).toEqual({
    ...initialHousePricesFilterValues,
    bedsMin: '0',
    bedsMax: '4',
    bathsMin: '1',
    bathsMax: '2',
  });
  store.dispatch(resetHousePricesFilters());
  expect(housePricesFilterSelector(store.getState())).toEqual(initialHousePricesFilterValues);
});

test.each([
  ['first_time_buyer', { purchaseType: 'first-time-buyer', needsToSell: 'no', hasCurrentMortgage: 'no' }],
  ['property_to_sell', { purchaseType: 'moving-home' }],
  [null, { purchaseType: 'other' }],
])('a lead sent as %s starts the buyer questions afresh', (senderPropertyStatus, seeded) => {
  const store = createAppStore();
  store.dispatch(setAnswer('annualIncome', 40000));
  store.dispatch(initFromLeadData(senderPropertyStatus, true));

  expect(store.getState().seriousBuyer).toEqual({
    ...initialNuskSBFormState,
    senderPropertyStatus,
    wantsToView: true,
    ...seeded,
  });
});
