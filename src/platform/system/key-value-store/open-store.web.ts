import { tryParseJSON } from '@/utils/json';

import { keepRefusedWrites } from './keep-refused-writes';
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

  function read<Value extends StoredValue>(key: string, ...kinds: string[]): Value | undefined {
    const value = attempt(() => tryParseJSON<Value>(localStorage.getItem(prefix + key)), null);
    return value !== null && kinds.includes(typeof value) ? value : undefined;
  }
  const contains = (key: string) => read(key, 'string', 'number', 'boolean') !== undefined;

  return keepRefusedWrites({
    getString: (key) => read<string>(key, 'string'),
    getNumber: (key) => read<number>(key, 'number'),
    getBoolean: (key) => read<boolean>(key, 'boolean'),
    set: (key, value) => localStorage.setItem(prefix + key, JSON.stringify(value)),
    contains,
    remove: (key) => localStorage.removeItem(prefix + key),
    getAllKeys: () =>
      attempt(() => Object.keys(localStorage), [])
        .filter((name) => name.startsWith(prefix))
        .map((name) => name.slice(prefix.length))
        .filter(contains),
  });
};

/** A page has nowhere to hide a key, so encrypting here would only pretend. */
export const openEncryptedStore: OpenEncryptedStore = (id) => openStore(id);
