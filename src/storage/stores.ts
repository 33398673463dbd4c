import { openStore } from '@/platform/system/key-value-store';

import type { StorageKey } from './storage-keys';

export const storage = openStore<StorageKey>('default');

/** Holds the listings that were hidden on this device before hiding was kept on the server. */
export const searchStorage = openStore<StorageKey>('search');

/** Tells of every change under one key of the default store, until the returned function is called. */
export function watchKey(key: StorageKey, onChange: () => void): () => void {
  const listener = storage.addOnValueChangedListener((changedKey) => {
    if (changedKey === key) onChange();
  });
  return () => listener.remove();
}
