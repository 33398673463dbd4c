/*
 * Reads and writes values by key, sending session keys to the encrypted session store as strings
 * and the rest to the default store as JSON.
 */
import { isValidJSON, tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { readSessionValue, writeSessionValue } from './session-storage';
import { isSessionKey, type StorageKey } from './storage-keys';
import { storage } from './stores';

/** The value under a JSON or session key; null when absent or unreadable. Its shape is not checked. */
export function getItem<T = unknown>(key: StorageKey): T | null {
  if (isSessionKey(key)) return readSessionValue(key) as T | null;

  const text = storage.getString(key);
  const value = tryParseJSON<T>(text);
  // A stored `null` is valid JSON and passes without an error. The log names the key, not the
  // text.
  if (value === null && text !== undefined && !isValidJSON(text)) {
    logger.error('A stored value is not valid JSON', { key });
  }
  return value;
}

export function setItem(key: StorageKey, value: unknown): void {
  // `JSON.stringify(undefined)` gives no text to store, so undefined removes the key. Null removes
  // a session value but is stored as `null` under other keys.
  if (value === undefined) removeItem(key);
  else if (isSessionKey(key)) writeSessionValue(key, value === null ? null : String(value));
  else storage.set(key, JSON.stringify(value));
}

export function removeItem(key: StorageKey): void {
  if (isSessionKey(key)) writeSessionValue(key, null);
  else storage.remove(key);
}
