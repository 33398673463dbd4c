import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';

import { IS_DEV } from '@/config';
import { housePricesPersistence, housePricesReducer } from '@/state/house-prices';
import { persistSlice } from '@/state/persistence';
import { recentLocationsPersistence, recentLocationsReducer } from '@/state/recent-locations';
import { searchPersistence, searchReducer } from '@/state/search';
import { seriousBuyerPersistence, seriousBuyerReducer } from '@/state/serious-buyer';
import { userPersistence, userReducer } from '@/state/user';

/** A persisted reducer remembers what it last wrote, so each store needs its own. */
export function createRootReducer() {
  return combineReducers({
    user: persistSlice(userReducer, userPersistence),
    recentLocations: persistSlice(recentLocationsReducer, recentLocationsPersistence),
    search: persistSlice(searchReducer, searchPersistence),
    housePrices: persistSlice(housePricesReducer, housePricesPersistence),
    seriousBuyer: persistSlice(seriousBuyerReducer, seriousBuyerPersistence),
  });
}

export type RootState = ReturnType<ReturnType<typeof createRootReducer>>;

/** An independent store, which touches the device's storage only after `startPersistence`. */
export function createAppStore(preloadedState?: Partial<RootState>) {
  return configureStore({
    reducer: createRootReducer(),
    preloadedState,
    middleware: () => new Tuple(),
    devTools: IS_DEV,
  });
}

export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore['dispatch'];

export const store = createAppStore();

const restorations = new WeakMap<AppStore, Promise<void>>();

/** Restores the stored slices and saves every later change. Runs once for a store and never rejects. */
export function startPersistence(appStore: AppStore = store): Promise<void> {
  const restoration =
    restorations.get(appStore) ?? new Promise<void>((resolve) => persistStore(appStore, null, resolve));
  restorations.set(appStore, restoration);
  return restoration;
}
