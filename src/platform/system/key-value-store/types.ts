export type StoredValue = string | number | boolean;

/** A synchronous store that outlives the run. Read each key with the getter of the kind it was written as. */
export type KeyValueStore<Key extends string = string> = {
  getString(key: Key): string | undefined;
  getNumber(key: Key): number | undefined;
  getBoolean(key: Key): boolean | undefined;
  /** Never throws. Answers false when the phone refused, on a full disk say: the value then lasts for this run. */
  set(key: Key, value: StoredValue): boolean;
  contains(key: Key): boolean;
  remove(key: Key): void;
  getAllKeys(): Key[];
  clearAll(): void;
  /** Hears only writes made through this same object, so open each store once. */
  addOnValueChangedListener(listener: (key: string) => void): { remove: () => void };
};

export type OpenStore = <Key extends string = string>(id: string) => KeyValueStore<Key>;
export type OpenEncryptedStore = <Key extends string = string>(
  id: string,
  encryptionKey: string,
) => KeyValueStore<Key>;

/** What lies below a store. Its writes may throw. */
export type StoreFile = {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: StoredValue): void;
  contains(key: string): boolean;
  remove(key: string): unknown;
  getAllKeys(): string[];
};
