import { createListeners } from '@/utils/listeners';
import { logger } from '@/utils/logger';

import type { KeyValueStore, StoredValue, StoreFile } from './types';

/** A store above a file that may be full or blocked. What the file refuses is reported, and lasts for this run. */
export function keepRefusedWrites<Key extends string>(file: StoreFile): KeyValueStore<Key> {
  const changes = createListeners<[key: string]>();
  /** Null is a removal. */
  const unsaved = new Map<string, StoredValue | null>();

  function write(key: Key, value: StoredValue | null): boolean {
    try {
      if (value === null) file.remove(key);
      else file.set(key, value);
      unsaved.delete(key);
    } catch (error) {
      // Once is enough: a full phone refuses every write.
      if (unsaved.size === 0) logger.captureException(error, { key });
      unsaved.set(key, value);
    }
    changes.notify(key);
    return !unsaved.has(key);
  }

  function read<Value extends StoredValue>(key: Key, kind: string, readFile: () => Value | undefined) {
    if (!unsaved.has(key)) return readFile();
    const value = unsaved.get(key);
    return typeof value === kind ? (value as Value) : undefined;
  }

  function getAllKeys(): Key[] {
    const keys = new Set(file.getAllKeys());
    unsaved.forEach((value, key) => (value === null ? keys.delete(key) : keys.add(key)));
    return [...keys] as Key[];
  }

  return {
    getString: (key) => read(key, 'string', () => file.getString(key)),
    getNumber: (key) => read(key, 'number', () => file.getNumber(key)),
    getBoolean: (key) => read(key, 'boolean', () => file.getBoolean(key)),
    set: write,
    contains: (key) => (unsaved.has(key) ? unsaved.get(key) !== null : file.contains(key)),
    remove: (key) => void write(key, null),
    getAllKeys,
    clearAll: () => getAllKeys().forEach((key) => write(key, null)),
    addOnValueChangedListener: (listener) => ({ remove: changes.subscribe(listener) }),
  };
}
