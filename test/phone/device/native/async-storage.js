// Async Storage, which only the services' libraries use. Left out: merging and listing values.
module.exports = ({ later, guard, openStore }) => {
  const items = openStore('async-storage');
  const answer = (done, value) => void later(() => guard('AsyncStorage', () => done(null, value)), 1);
  return {
    modules: {
      RNCAsyncStorage: {
        multiGet: (keys, done) =>
          answer(
            done,
            keys.map((key) => [key, items.get(key) ?? null]),
          ),
        multiSet(pairs, done) {
          for (const [key, value] of pairs) items.set(key, value);
          answer(done);
        },
        multiRemove(keys, done) {
          for (const key of keys) items.delete(key);
          answer(done);
        },
      },
    },
  };
};
