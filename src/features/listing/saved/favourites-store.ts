import { useSyncExternalStore } from 'react';

import {
  GET_USER_LOGGED_IN_WITH_FAVOURITES as query,
  type FetchUserLoggedInWithFavouritesQuery,
} from '@/graphql';
import { client } from '@/services/network';

// A list shows dozens of hearts. They share this one watcher of the cached favourites, which lives for as
// long as any of them does, and each is drawn again only when its own answer changes.

type Favourites = FetchUserLoggedInWithFavouritesQuery | null | undefined;

const listeners = new Set<() => void>();
let watcher: { unsubscribe: () => void } | undefined;
let watched: Favourites;

function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!watcher) {
    watched = client.readQuery({ query });
    watcher = client.watchQuery({ query }).subscribe((result) => {
      watched = result.dataState === 'complete' ? result.data : client.readQuery({ query });
      listeners.forEach((notify) => notify());
    });
  }

  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    watcher?.unsubscribe();
    watcher = undefined;
  };
}

export function isListingSaved(listingId: string): boolean {
  const favourites = watcher ? watched : client.readQuery({ query });
  return favourites?.favourites?.listings?.includes(listingId) ?? false;
}

export function useIsListingSaved(listingId: string): boolean {
  return useSyncExternalStore(subscribe, () => isListingSaved(listingId));
}
