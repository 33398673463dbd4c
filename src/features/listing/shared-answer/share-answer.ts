import type { TypedDocumentNode } from '@apollo/client';

import { client } from '@/services/network';
import { createListeners } from '@/utils/listeners';

/**
 * What is read from a cached answer, for the many rows of a list that each want a little of it: they share one watcher,
 * which lives for as long as any of them does.
 */
export function shareAnswer<Data, Value>(
  query: TypedDocumentNode<Data, Record<string, never>>,
  read: (answer: Data | null) => Value,
) {
  const listeners = createListeners();
  const readNow = () => read(client.readQuery({ query }));
  let readers = 0;
  let value: Value;
  let stopWatching: () => void;

  function follow() {
    value = readNow();
    listeners.notify();
  }

  return {
    get: () => (readers > 0 ? value : readNow()),
    subscribe(listener: () => void): () => void {
      if (readers === 0) {
        value = readNow();
        stopWatching = client.cache.watch({ query, optimistic: false, callback: follow });
      }
      readers += 1;
      const unsubscribe = listeners.subscribe(listener);
      return () => {
        unsubscribe();
        readers -= 1;
        if (readers === 0) stopWatching();
      };
    },
  };
}
