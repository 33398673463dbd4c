import { isRecord, tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { getEncryptedStorage } from './encrypted-storage';
import type { StorageKey } from './storage-keys';

/**
 * Personal data that is soon needed again: it is encrypted, and lasts for a while only. While the encrypted store is not
 * open, nothing is kept.
 */
export function passingItem<T extends object>(
  key: StorageKey,
  lifetimeMs: number,
  isUsable: (stored: unknown) => boolean,
) {
  const remove = (): void => getEncryptedStorage()?.remove(key);

  return {
    write(value: T): void {
      const expiresAt = Date.now() + lifetimeMs;
      getEncryptedStorage()?.set(key, JSON.stringify({ ...value, expiresAt }));
    },
    /** Removes a value that has expired or is damaged. */
    read(): T | null {
      const text = getEncryptedStorage()?.getString(key);
      if (text === undefined) return null;

      const stored = tryParseJSON(text);
      if (isUsable(stored) && isRecord(stored) && Date.now() <= Number(stored.expiresAt)) return stored as T;
      // The parser's own error would quote the text.
      if (stored === null) logger.captureException(new Error(`The stored "${key}" is not valid JSON`));
      remove();
      return null;
    },
    remove,
  };
}
