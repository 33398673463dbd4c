/*
 * Holds the application state in one Redux store whose slices can be replaced as a whole from
 * outside their own reducers. An action first passes `replaceSlices`, which merges restored slices
 * in or leaves out those that go with a departing user. The combined slice reducers then run on
 * the result and give a missing slice its initial state. What goes is decided by the storage key
 * in `PERSISTENCE`, so state in memory and records on the device follow the same rule.
 */
import { combineReducers, configureStore, createAction, Tuple, type Action } from '@reduxjs/toolkit';

import { IS_DEV } from '@/config';
import { housePricesPersistence, housePricesReducer } from '@/state/house-prices';
import { userLeft, type SlicePersistence } from '@/state/persistence';
import { recentLocationsPersistence, recentLocationsReducer } from '@/state/recent-locations';
import { searchPersistence, searchReducer } from '@/state/search';
import { seriousBuyerPersistence, seriousBuyerReducer } from '@/state/serious-buyer';
import { userPersistence, userReducer } from '@/state/user';
import { leavesWithUser } from '@/storage';

const reduceSlices = combineReducers({
  user: userReducer,
  recentLocations: recentLocationsReducer,
  search: searchReducer,
  housePrices: housePricesReducer,
  seriousBuyer: seriousBuyerReducer,
});

export type RootState = ReturnType<typeof reduceSlices>;
/**
 * A slice added to `reduceSlices` does not compile until `PERSISTENCE` has an entry for it.
 */
type SliceName = keyof RootState;

/** How each slice is kept on the device. */
export const PERSISTENCE: { [Name in SliceName]: SlicePersistence<RootState[Name]> } = {
  user: userPersistence,
  recentLocations: recentLocationsPersistence,
  search: searchPersistence,
  housePrices: housePricesPersistence,
  seriousBuyer: seriousBuyerPersistence,
};
export const SLICE_NAMES = Object.keys(PERSISTENCE) as SliceName[];

export const slicesRestored = createAction<Partial<RootState>>('SLICES_RESTORED');

function replaceSlices(state: Partial<RootState>, action: Action): Partial<RootState> {
  // Replaces whole slices without merging inside them; a slice that the payload lacks keeps its
  // present state.
  if (slicesRestored.match(action)) return { ...state, ...action.payload };
  if (!userLeft.match(action)) return state;
  // The `user` slice, for example, has the key `quarvo-search-filters`, which is on the phone's
  // list, so the recent searches outlast a sign-out.
  const staying = SLICE_NAMES.filter((name) => !leavesWithUser(PERSISTENCE[name].key));
  return Object.fromEntries(staying.map((name) => [name, state[name]]));
}

/** A slice that is missing starts afresh. */
export const rootReducer = (state: Partial<RootState> = {}, action: Action): RootState =>
  reduceSlices(replaceSlices(state, action), action);

/** An independent store, which touches the device's storage only after `startPersistence`. */
export function createAppStore(preloadedState?: Partial<RootState>) {
  return configureStore({
    reducer: rootReducer,
    preloadedState,
    // An empty tuple leaves out the toolkit's default middleware, thunks included, so `dispatch`
    // takes plain action objects and a dispatched function throws.
    middleware: () => new Tuple(),
    devTools: IS_DEV,
  });
}

export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore['dispatch'];

export const store = createAppStore();
