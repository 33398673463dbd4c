import { logger } from '@/utils/logger';

import { getItem, setItem } from './json-items';
import type { SessionKey, StorageKey } from './storage-keys';
import { storage, watchKey } from './stores';

/**
 * A JSON value that many need and that lives in the store alone: it is there from the start, and leaves with
 * its key. What another version left in a shape of its own counts as absent.
 */
export function storedItem<T>(
  key: Exclude<StorageKey, SessionKey>,
  isUsable: (stored: unknown) => stored is T,
) {
  let text: string | undefined;
  let value: T | undefined;

  return {
    /** The same object for as long as nothing is written, so that hooks can compare it. */
    read(): T | undefined {
      const current = storage.getString(key);
      if (current === text) return value;

      text = current;
      const stored = getItem(key);
      value = isUsable(stored) ? stored : undefined;
      if (stored !== null && value === undefined) logger.error('A stored value has the wrong shape', { key });
      return value;
    },
    /** `undefined` removes the key. */
    write: (next: T | undefined) => setItem(key, next),
    watch: (onChange: () => void) => watchKey(key, onChange),
  };
}
