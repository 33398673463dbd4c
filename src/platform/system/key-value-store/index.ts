export { openEncryptedStore, openStore } from './open-store';
export type { KeyValueStore, StoredValue } from './types';
