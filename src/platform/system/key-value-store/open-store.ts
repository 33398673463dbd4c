import { createMMKV } from 'react-native-mmkv';

import type { OpenEncryptedStore, OpenStore } from './types';

/** MMKV refuses longer keys. 32 of our hexadecimal digits are still 128 random bits. */
const MAX_KEY_LENGTH = 32;
const KEY_CHECK = 'encryption-key-check';

export const openStore: OpenStore = (id) => createMMKV(id === 'default' ? undefined : { id });

export const openEncryptedStore: OpenEncryptedStore = (id, encryptionKey) => {
  const store = createMMKV({
    id,
    encryptionKey: encryptionKey.slice(0, MAX_KEY_LENGTH),
    encryptionType: 'AES-256',
  });
  // A backup restores the file but not its key, and MMKV then reads noise without complaint.
  if (store.getString(KEY_CHECK) !== id) {
    store.clearAll();
    store.set(KEY_CHECK, id);
  }
  return store;
};
