import { useSyncExternalStore } from 'react';

import { createListeners } from '@/utils/listeners';

import { watchReachability } from './watch-reachability';

const changes = createListeners();
let isInternetReachable: boolean | null = null;
let isWatching = false;

/** Starts the reachability test, so that its answer is at hand when the first screen is chosen. */
export function configureNetworkStatus(): void {
  if (isWatching) return;
  isWatching = true;

  watchReachability((isReachable) => {
    if (isReachable === isInternetReachable) return;
    isInternetReachable = isReachable;
    changes.notify();
  });
}

function subscribe(listener: () => void): () => void {
  configureNetworkStatus();
  return changes.subscribe(listener);
}

/** `isInternetReachable` is null only until the first test has ended, which takes a few seconds at most. */
export function useNetworkStatus(): { isInternetReachable: boolean | null; isLoading: boolean } {
  const isReachable = useSyncExternalStore(subscribe, () => isInternetReachable);
  return { isInternetReachable: isReachable, isLoading: isReachable === null };
}

/** Calls back each time the internet has become reachable, until the returned function is called. */
export function onInternetReachable(listener: () => void): () => void {
  return subscribe(() => {
    if (isInternetReachable) listener();
  });
}

export function whenInternetReachable(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!isInternetReachable) return;
      stop();
      resolve();
    };
    const stop = subscribe(check);
    check();
  });
}
