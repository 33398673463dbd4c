import { storage } from './stores';

/** The default store behind the asynchronous interface that the application store's persistence expects. */
export const persistStorage = {
  async setItem(key: string, text: string): Promise<true> {
    storage.set(key, text);
    return true;
  },
  async getItem(key: string): Promise<string | undefined> {
    return storage.getString(key);
  },
  async removeItem(key: string): Promise<void> {
    storage.remove(key);
  },
};
