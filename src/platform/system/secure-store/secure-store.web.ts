import { openStore } from '@/platform/system/key-value-store';

import type { SecureStore } from './types';

// A browser has no keystore; these items are as private as the rest of the page's storage.
const items = openStore('secure');

export const secureStore: SecureStore = {
  getItem: async (name) => items.getString(name) ?? null,
  setItem: async (name, value) => void items.set(name, value),
};
