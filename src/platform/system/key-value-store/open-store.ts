import { createMMKV } from 'react-native-mmkv';

import { keepRefusedWrites } from './keep-refused-writes';
import type { OpenEncryptedStore, OpenStore } from './types';

/** MMKV refuses longer keys. 32 of our hexadecimal digits are still 128 random bits. */
const MAX_KEY_LENGTH = 32;
const KEY_CHECK = 'encryption-key-check';

// MMKV throws when a write fails, as each does on a full phone.
export const openStore: OpenStore = (id) =>
  keepRefusedWrites(createMMKV(id === 'default' ? undefined : { id }));

export const openEncryptedStore: OpenEncryptedStore = <Key extends string>(
  id: string,
  encryptionKey: string,
) => {
  const file = createMMKV({
    id,
    encryptionKey: encryptionKey.slice(0, MAX_KEY_LENGTH),
    encryptionType: 'AES-256',
  });
  const store = keepRefusedWrites<Key>(file);
  // A backup restores the file but not its key, and MMKV then reads noise without complaint.
  if (file.getString(KEY_CHECK) !== id) {
    store.clearAll();
    store.set(KEY_CHECK as Key, id);
  }
  // Hidden from a sign-out, which removes every key that it does not know.
  return { ...store, getAllKeys: () => store.getAllKeys().filter((key) => key !== KEY_CHECK) };
};
