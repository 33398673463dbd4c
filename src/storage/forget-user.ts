import { getEncryptedStorage } from './encrypted-storage';
import { leavesWithUser } from './storage-keys';
import { searchStorage, storage } from './stores';

/** Removes all that a departing user takes along, but for the session, which has its own end. */
export function forgetUserValues(deletedUserId?: number): void {
  for (const store of [storage, searchStorage, getEncryptedStorage()]) {
    store
      ?.getAllKeys()
      .filter((key) => leavesWithUser(key, deletedUserId))
      .forEach((key) => store.remove(key));
  }
}
