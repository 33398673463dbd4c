import { getEncryptedStorage } from './encrypted-storage';
import { leavesWith, type Departure } from './storage-keys';
import { searchStorage, storage } from './stores';

/** Removes all that the departing user takes along, but for the session, which has its own end. */
export function forgetUserValues(departure: Departure): void {
  for (const store of [storage, searchStorage, getEncryptedStorage()]) {
    store
      ?.getAllKeys()
      .filter((key) => leavesWith(departure, key))
      .forEach((key) => store.remove(key));
  }
}
