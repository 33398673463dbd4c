import { openEncryptedStore, type KeyValueStore } from '@/platform/system/key-value-store';
import { withTimeout } from '@/utils/async';
import { tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { getOrCreateEncryptionKey } from './encryption-key';
import { StorageKeys, type SessionKey } from './storage-keys';
import { storage } from './stores';

/** What requests carry. */
export const SESSION_KEYS = [
  StorageKeys.QUARVO_SESSION_ID,
  StorageKeys.QUARVO_PERSISTENT_SESSION_ID,
  StorageKeys.QUARVO_ACCESS_TOKEN,
  StorageKeys.QUARVO_REFRESH_TOKEN,
] as const;

/** Every request waits for this store, so a keystore that hangs counts as one that failed. */
const KEYSTORE_TIMEOUT = 5000;

let sessionStore: KeyValueStore<SessionKey> | undefined;
let opening: Promise<void> | undefined;

/** What was written while the store was not open; null is a removal. */
const unsaved = new Map<SessionKey, string | null>();

export function readSessionValue(key: SessionKey): string | null {
  return (sessionStore ? sessionStore.getString(key) : unsaved.get(key)) ?? null;
}

export function writeSessionValue(key: SessionKey, value: string | null): void {
  if (!sessionStore) unsaved.set(key, value);
  else if (value === null) sessionStore.remove(key);
  else sessionStore.set(key, value);
  // Earlier versions kept the session there. What they left would come back at the next start.
  storage.remove(key);
}

/** Earlier versions kept the session unencrypted, as plain text or as a JSON string. */
function copyValuesFromTheClear(): void {
  for (const key of SESSION_KEYS) {
    const text = storage.getString(key);
    if (text === undefined || unsaved.has(key)) continue;
    unsaved.set(key, text.startsWith('"') ? tryParseJSON<string>(text) : text);
  }
}

async function openSessionStore(): Promise<void> {
  copyValuesFromTheClear();
  const key = await withTimeout(getOrCreateEncryptionKey('session-mmkv-encryption-key'), KEYSTORE_TIMEOUT);
  const store = openEncryptedStore<SessionKey>('session', key);

  let areSaved = true;
  unsaved.forEach((value, name) => {
    if (value === null) {
      store.remove(name);
      return;
    }
    const isSaved = store.set(name, value);
    if (!isSaved) areSaved = false;
  });
  unsaved.clear();
  sessionStore = store;
  // Only now: had the app died any earlier, the user would have been signed out.
  if (areSaved) SESSION_KEYS.forEach((name) => storage.remove(name));
}

/**
 * Await this before reading the session. It runs once and never rejects: when the encrypted store
 * cannot open, the session lives in memory for this run.
 */
export function initSessionStorage(): Promise<void> {
  opening ??= openSessionStore().catch(logger.captureException);
  return opening;
}
