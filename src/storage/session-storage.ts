import { openEncryptedStore, type KeyValueStore } from '@/platform/system/key-value-store';
import { withTimeout } from '@/utils/async';
import { tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { getOrCreateEncryptionKey } from './encryption-key';
import { StorageKeys } from './storage-keys';
import { storage } from './stores';

export const SESSION_KEYS = [
  StorageKeys.QUARVO_SESSION_ID,
  StorageKeys.QUARVO_PERSISTENT_SESSION_ID,
  StorageKeys.QUARVO_ACCESS_TOKEN,
  StorageKeys.QUARVO_REFRESH_TOKEN,
] as const;

/** Every request waits for this store, so a keystore that hangs counts as one that failed. */
const KEYSTORE_TIMEOUT = 5000;

let sessionStore: KeyValueStore | undefined;
let opening: Promise<void> | undefined;

/** What was written while the store was not open; null is a removal. */
const unsaved = new Map<string, string | null>();

export const isSessionKey = (key: string) => SESSION_KEYS.some((sessionKey) => sessionKey === key);

export function readSessionValue(key: string): string | null {
  return (sessionStore ? sessionStore.getString(key) : unsaved.get(key)) ?? null;
}

export function writeSessionValue(key: string, value: string | null): void {
  if (!sessionStore) unsaved.set(key, value);
  else if (value === null) sessionStore.remove(key);
  else sessionStore.set(key, value);
}

/** Earlier versions kept the session unencrypted, as plain text or as a JSON string. */
function takeValuesFromTheClear(): void {
  for (const key of SESSION_KEYS) {
    const text = storage.getString(key);
    if (text === undefined) continue;
    if (!unsaved.has(key)) unsaved.set(key, text.startsWith('"') ? tryParseJSON<string>(text) : text);
    storage.remove(key);
  }
}

async function openSessionStore(): Promise<void> {
  takeValuesFromTheClear();
  const key = await withTimeout(getOrCreateEncryptionKey('session-mmkv-encryption-key'), KEYSTORE_TIMEOUT);
  sessionStore = openEncryptedStore('session', key);
  unsaved.forEach((value, name) => writeSessionValue(name, value));
  unsaved.clear();
}

/**
 * Await this before reading the session. It runs once and never rejects: when the encrypted store
 * cannot open, the session lives in memory for this run.
 */
export function initSessionStorage(): Promise<void> {
  opening ??= openSessionStore().catch(logger.captureException);
  return opening;
}
