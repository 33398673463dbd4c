import { openEncryptedStore, type KeyValueStore } from '@/platform/system/key-value-store';
import { logger } from '@/utils/logger';

import { getOrCreateEncryptionKey } from './encryption-key';
import type { StorageKey } from './storage-keys';

const NUSK_ENCRYPTION_STORE_KEY = 'nusk-mmkv-encryption-key';

let encryptedStorage: KeyValueStore<StorageKey> | null = null;
let opening: Promise<void> | undefined;

const getOrCreateNuskEncryptionKey = () => getOrCreateEncryptionKey(NUSK_ENCRYPTION_STORE_KEY);

/** The store that hands a sent lead over to the broker questions; null while it is not open. */
export const getEncryptedStorage = () => encryptedStorage;

/** Never rejects. Overlapping calls share one attempt; a call after a failure tries again. */
export function initEncryptedStorage(): Promise<void> {
  if (encryptedStorage) return Promise.resolve();

  opening ??= getOrCreateNuskEncryptionKey()
    .then((key) => {
      encryptedStorage = openEncryptedStore('nusk-lead-encrypted', key);
    })
    .catch(logger.captureException)
    .finally(() => {
      opening = undefined;
    });
  return opening;
}
