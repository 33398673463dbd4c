export type StoredValue = string | number | boolean;

/** A synchronous store that outlives the run. Read each key with the getter of the kind it was written as. */
export type KeyValueStore = {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: StoredValue): void;
  contains(key: string): boolean;
  remove(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Hears only writes made through this same object, so open each store once. */
  addOnValueChangedListener(listener: (key: string) => void): { remove: () => void };
};

export type OpenStore = (id: string) => KeyValueStore;
export type OpenEncryptedStore = (id: string, encryptionKey: string) => KeyValueStore;
