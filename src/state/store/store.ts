import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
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

function persist(appStore: AppStore): Promise<void> {
  return new Promise((resolve) => {
    const persistor = persistStore(appStore, null, resolve);
    // Whoever closes the app leaves it first, and then nothing may be waiting to be written.
    AppState.addEventListener('change', (state) => {
      if (state !== 'active') void persistor.flush();
    });
  });
}

/** Restores the stored slices and saves every later change. Runs once for a store and never rejects. */
export function startPersistence(appStore: AppStore = store): Promise<void> {
  const restoration = restorations.get(appStore) ?? persist(appStore);
  restorations.set(appStore, restoration);
  return restoration;
}
