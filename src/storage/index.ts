export { initEncryptedStorage } from './encrypted-storage';
export { forgetUserValues } from './forget-user';
export { getItem, removeItem, setItem } from './json-items';
export { passingItem } from './passing-item';
export { persistStorage } from './persist-storage';
export { initSessionStorage, SESSION_KEYS } from './session-storage';
export {
  DynamicStorageKeys,
  leavesWithUser,
  StorageKeys,
  type SessionEnd,
  type SliceKey,
  type StorageKey,
} from './storage-keys';
export { storedItem } from './stored-item';
export { searchStorage, storage } from './stores';
export { useStoredBoolean, useStoredNumber, useStoredString } from './use-stored-value';
