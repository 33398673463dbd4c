import { randomUUID } from '@/platform/system/crypto';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { storage, StorageKeys } from '@/storage';
import { tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

export function findAnonymousId(): string | undefined {
  return storage.getString(StorageKeys.PERSISTED_ANONYMOUS_ID) || undefined;
}

export function getAnonymousId(): string {
  const id = findAnonymousId();
  if (!id) throw new Error('Anonymous ID not found');
  return id;
}

function setAnonymousId(id: string): void {
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, id);
}

export async function setRudderstackAnonymousIdToStorage(): Promise<void> {
  if (findAnonymousId()) return;

  const id = await rudderStackClient.getAnonymousId();
  // An answer that comes after start-up has given up on it must not change the device's identity.
  if (id && !findAnonymousId()) setAnonymousId(id);
}

/** Every event needs an id, so a device that got none from RudderStack makes its own. */
export function ensureAnonymousId(): void {
  if (!findAnonymousId()) setAnonymousId(randomUUID());
}

export function setAnonymousIdUserProperty(id: string): Promise<void> {
  return firebaseAnalyticsClient.setUserProperty('anonymousId', id);
}

/** Earlier versions stored the id as JSON, with its quotes. */
async function sanitizeAnonymousIdStrings(): Promise<void> {
  const id = findAnonymousId();
  if (id && storage.getBoolean(StorageKeys.HAS_SANITIZED_ANONYMOUS_ID)) return;

  if (id?.startsWith('"') && id.endsWith('"')) {
    const decoded = tryParseJSON(id);
    if (decoded && typeof decoded === 'string') {
      setAnonymousId(decoded);
      await setAnonymousIdUserProperty(decoded);
    }
  } else if (id) {
    await setAnonymousIdUserProperty(id);
  }
  storage.set(StorageKeys.HAS_SANITIZED_ANONYMOUS_ID, true);
}

export function runAnalyticsMigrations(): Promise<void> {
  return sanitizeAnonymousIdStrings().catch(logger.captureException);
}
