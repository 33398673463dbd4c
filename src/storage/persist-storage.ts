import type { StorageKey } from './storage-keys';
import { storage } from './stores';

type RecordKey = Extract<StorageKey, `persist:${string}`>;

/** The default store behind the asynchronous interface that the application store's persistence expects. */
export const persistStorage = {
  async setItem(key: RecordKey, text: string): Promise<true> {
    storage.set(key, text);
    return true;
  },
  async getItem(key: RecordKey): Promise<string | undefined> {
    return storage.getString(key);
  },
  async removeItem(key: RecordKey): Promise<void> {
    storage.remove(key);
  },
};
