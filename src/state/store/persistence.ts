import { AppState } from 'react-native';

import { readSlice, writeSlice } from '@/state/persistence';

import { PERSISTENCE, SLICE_NAMES, slicesRestored, store, type AppStore, type RootState } from './store';

/** Counted from the last change, so that a row of quick choices is one write. */
const WRITE_AFTER_MS = 2000;

/** Answers the slices as the device holds them. */
async function restore(appStore: AppStore): Promise<Partial<RootState>> {
  const slices = await Promise.all(
    SLICE_NAMES.map(async (name) => ({ name, record: await readSlice(PERSISTENCE[name]) })),
  );
  const state = appStore.getState();
  const restored: Partial<RootState> = Object.fromEntries(
    slices.filter(({ record }) => record).map(({ name, record }) => [name, { ...state[name], ...record }]),
  );
  appStore.dispatch(slicesRestored(restored));
  return restored;
}

async function persist(appStore: AppStore): Promise<void> {
  let written = await restore(appStore);
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    clearTimeout(timer);
    const state = appStore.getState();
    for (const name of SLICE_NAMES) writeSlice(PERSISTENCE[name], state[name], written[name]);
    written = state;
  };
  const writeSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(write, WRITE_AFTER_MS);
  };

  writeSoon();
  appStore.subscribe(writeSoon);
  // The app goes to the background before it is closed. What still waits to be written is written then.
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') write();
  });
}

const restorations = new WeakMap<AppStore, Promise<void>>();

/** Restores the stored slices and saves every later change. Runs once for a store and never rejects. */
export function startPersistence(appStore: AppStore = store): Promise<void> {
  const restoration = restorations.get(appStore) ?? persist(appStore);
  restorations.set(appStore, restoration);
  return restoration;
}
