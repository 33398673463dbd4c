import { getEncryptedStorage } from './encrypted-storage';
import { leavesWithUser, type SessionEnd } from './storage-keys';
import { searchStorage, storage } from './stores';

/** Removes all that a departing user takes along, but for the session, which has its own end. */
export function forgetUserValues(end?: SessionEnd): void {
  for (const store of [storage, searchStorage, getEncryptedStorage()]) {
    store
      ?.getAllKeys()
      .filter((key) => leavesWithUser(key, end))
      .forEach((key) => store.remove(key));
  }
}
