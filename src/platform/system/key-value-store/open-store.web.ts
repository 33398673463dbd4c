import { tryParseJSON } from '@/utils/json';
import { createListeners } from '@/utils/listeners';
import { logger } from '@/utils/logger';

import type { OpenEncryptedStore, OpenStore, StoredValue } from './types';

/** `localStorage` throws when it is blocked or full. */
function attempt<T>(access: () => T, fallback: T): T {
  try {
    return access();
  } catch {
    return fallback;
  }
}

export const openStore: OpenStore = (id) => {
  const prefix = `quarvo/${id}/`;
  const changes = createListeners<[key: string]>();
  /** Changes that the browser refused, which then last for this run; null is a removal. */
  const unsaved = new Map<string, StoredValue | null>();

  const read = (key: string): unknown =>
    unsaved.has(key)
      ? unsaved.get(key)
      : attempt(() => tryParseJSON(localStorage.getItem(prefix + key)), null);

  const write = (key: string, value: StoredValue | null) => {
    try {
      if (value === null) localStorage.removeItem(prefix + key);
      else localStorage.setItem(prefix + key, JSON.stringify(value));
      unsaved.delete(key);
    } catch (error) {
      if (unsaved.size === 0) logger.warning('The browser refused to store a value', { key, error });
      unsaved.set(key, value);
    }
    changes.notify(key);
  };

  const contains = (key: string) => ['string', 'number', 'boolean'].includes(typeof read(key));

  const getAllKeys = () => {
    const saved = attempt(() => Object.keys(localStorage), [])
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length));
    return [...new Set([...saved, ...unsaved.keys()])].filter(contains);
  };

  return {
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getNumber(key) {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set: write,
    contains,
    remove: (key) => write(key, null),
    getAllKeys,
    clearAll: () => getAllKeys().forEach((key) => write(key, null)),
    addOnValueChangedListener: (listener) => ({ remove: changes.subscribe(listener) }),
  };
};

/** A page has nowhere to hide a key, so encrypting here would only pretend. */
export const openEncryptedStore: OpenEncryptedStore = (id) => openStore(id);
