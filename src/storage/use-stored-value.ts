/*
 * Binds a component to one key of the default store. The hooks share one path: `watchKey` tells
 * React of a change, React reads the key again, and the returned setter writes straight to the
 * store. The setter holds no copy of the value, so what a component shows comes from the store.
 */
import { useCallback, useSyncExternalStore } from 'react';

import type { StoredValue } from '@/platform/system/key-value-store';

import type { StorageKey } from './storage-keys';
import { storage, watchKey } from './stores';

/** The raw value of a key, rendered again on every change, and a setter (`undefined` removes the key). */
function useStoredValue<T extends StoredValue>(key: StorageKey, read: () => T | undefined) {
  // Stable for as long as the key is: a new function at every render would make React unsubscribe
  // and subscribe again each time.
  const subscribe = useCallback((onChange: () => void) => watchKey(key, onChange), [key]);

  const setValue = useCallback(
    (value: T | undefined) => {
      if (value === undefined) storage.remove(key);
      else storage.set(key, value);
    },
    [key],
  );

  return [useSyncExternalStore(subscribe, read), setValue] as const;
}

/**
 * The getters return primitives, which React compares by value, so the new `read` arrow of each
 * render causes no further render.
 */
export const useStoredString = (key: StorageKey) => useStoredValue<string>(key, () => storage.getString(key));
export const useStoredNumber = (key: StorageKey) => useStoredValue<number>(key, () => storage.getNumber(key));
export const useStoredBoolean = (key: StorageKey) =>
  useStoredValue<boolean>(key, () => storage.getBoolean(key));
