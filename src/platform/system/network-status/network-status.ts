import { useSyncExternalStore } from 'react';

import { watchReachability } from './watch-reachability';

const listeners = new Set<() => void>();
let isInternetReachable: boolean | null = null;
let isWatching = false;

/** Starts the reachability test, so that its answer is at hand when the first screen is chosen. */
export function configureNetworkStatus(): void {
  if (isWatching) return;
  isWatching = true;

  watchReachability((isReachable) => {
    if (isReachable === isInternetReachable) return;
    isInternetReachable = isReachable;
    listeners.forEach((listener) => listener());
  });
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  configureNetworkStatus();
  return () => listeners.delete(listener);
}

/** `isInternetReachable` is null only until the first test has ended, which takes a few seconds at most. */
export function useNetworkStatus(): { isInternetReachable: boolean | null; isLoading: boolean } {
  const isReachable = useSyncExternalStore(subscribe, () => isInternetReachable);
  return { isInternetReachable: isReachable, isLoading: isReachable === null };
}

/** Calls back each time the internet has become reachable. Gives a way to stop. */
export function onInternetReachable(listener: () => void): () => void {
  return subscribe(() => isInternetReachable && listener());
}

export function whenInternetReachable(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!isInternetReachable) return;
      listeners.delete(check);
      resolve();
    };
    subscribe(check);
    check();
  });
}
