export { getEncryptedStorage, initEncryptedStorage } from './encrypted-storage';
export { getItem, removeItem, setItem } from './json-items';
export { persistStorage } from './persist-storage';
export { initSessionStorage, SESSION_KEYS } from './session-storage';
export { DynamicStorageKeys, StorageKeys } from './storage-keys';
export { searchStorage, storage } from './stores';
export { useStoredBoolean, useStoredNumber, useStoredString } from './use-stored-value';
