import { storage, StorageKeys } from '@/storage';

/** For each "no" to pushes about a home: My Home doesn't invite the owner to switch them on for the next six months. */
export function holdBackPushNudge(): void {
  storage.set(StorageKeys.PUSH_NOTIFICATION_NUDGE_DISMISSED_AT, new Date().toISOString());
}
