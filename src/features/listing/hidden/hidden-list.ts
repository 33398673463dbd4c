import { ALL_HIDDEN_LISTING_IDS as query } from '@/graphql';
import { askAfresh, client, getErrorKind } from '@/services/network';
import { logger } from '@/utils/logger';

function readHiddenIds(): ReadonlySet<string> {
  const answer = client.readQuery({ query })?.allHiddenListingIds;
  return new Set(answer?.__typename === 'AllHiddenListingIdsSuccess' ? answer.hiddenListingIds : []);
}

// Every card of a long list asks whether it is hidden. They share one watcher of the cached list, which
// lives for as long as any of them does.
const listeners = new Set<() => void>();
let stopWatching: (() => void) | undefined;
let watchedIds: ReadonlySet<string> = new Set();

function handleChange() {
  watchedIds = readHiddenIds();
  listeners.forEach((notify) => notify());
}

export function subscribeToHiddenList(listener: () => void): () => void {
  listeners.add(listener);
  if (!stopWatching) {
    watchedIds = readHiddenIds();
    stopWatching = client.cache.watch({ query, optimistic: false, callback: handleChange });
  }

  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

/** What the server last listed, with what it has stored since. */
export const getHiddenIds = (): ReadonlySet<string> => (stopWatching ? watchedIds : readHiddenIds());

/** Brings the cached list up to what the server has just agreed to. The newest goes to the front. */
export function noteStored(listingId: string, isHidden: boolean): void {
  const others = [...readHiddenIds()].filter((id) => id !== listingId);
  const hiddenListingIds = isHidden ? [listingId, ...others] : others;
  const allHiddenListingIds = { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds } as const;
  client.writeQuery({ query, data: { allHiddenListingIds } });
}

/** Asks the server for the list, and answers whether it came. Never rejects. */
export async function loadHiddenList(): Promise<boolean> {
  try {
    const { data } = await askAfresh({ query });
    return data?.allHiddenListingIds.__typename === 'AllHiddenListingIdsSuccess';
  } catch (error) {
    logger.warning('Could not load the hidden listings', { kind: getErrorKind(error) });
    return false;
  }
}
