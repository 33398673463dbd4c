// MMKV, the app's key-value stores.
// Left out: files, encryption, and a store that another process changes.
module.exports = (phone) => {
  function createMMKV({ id, encryptionKey }) {
    const items = phone.openStore(id);
    const listeners = new Set();
    const tell = (key) => listeners.forEach((listener) => listener(key));
    const getOf = (type) => (key) => (typeof items.get(key) === type ? items.get(key) : undefined);
    return {
      id,
      name: 'MMKV',
      isReadOnly: false,
      isEncrypted: Boolean(encryptionKey),
      set(key, value) {
        if (key === '') throw new Error('Cannot set a value for an empty key!');
        if (!['string', 'number', 'boolean'].includes(typeof value) && !(value instanceof ArrayBuffer))
          throw new Error(`MMKV.set(...): "${key}" has a value of unknown type`);
        items.set(key, value);
        tell(key);
      },
      getString: getOf('string'),
      getNumber: getOf('number'),
      getBoolean: getOf('boolean'),
      getBuffer: getOf('object'),
      contains: (key) => items.has(key),
      getAllKeys: () => [...items.keys()],
      remove(key) {
        const isRemoved = items.delete(key);
        tell(key);
        return isRemoved;
      },
      clearAll: () => items.clear(),
      addOnValueChangedListener(listener) {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    };
  }

  return {
    hybrids: {
      MMKVPlatformContext: () => ({
        getBaseDirectory: () => '/data/mmkv',
      }),
      MMKVFactory: () => ({
        defaultMMKVInstanceId: 'mmkv.default',
        initializeMMKV() {},
        createMMKV,
      }),
    },
  };
};
