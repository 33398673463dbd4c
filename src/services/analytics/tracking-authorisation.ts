import { storage, StorageKeys } from '@/storage';

// Android has no tracking prompt: tracking is always authorised, and the cookie choices alone decide.

export async function initialiseAttAuthorisationStatus(): Promise<void> {
  storage.set(StorageKeys.ATT_AUTHORISATION_STATUS, true);
}

export function getCachedAttAuthorisationStatus(): boolean {
  return storage.getBoolean(StorageKeys.ATT_AUTHORISATION_STATUS) ?? false;
}

export async function requestUserTrackingPermissions(): Promise<boolean> {
  return true;
}
