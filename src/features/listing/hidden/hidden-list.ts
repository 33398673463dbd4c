import { ALL_HIDDEN_LISTING_IDS as query } from '@/graphql';
import { client, getErrorKind } from '@/services/network';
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

function cacheList(hiddenListingIds: string[]): string[] {
  const allHiddenListingIds = { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds } as const;
  client.writeQuery({ query, data: { allHiddenListingIds } });
  return hiddenListingIds;
}

/** Brings the cached list up to what the server has just agreed to. The newest goes to the front. */
export function noteStored(listingId: string, isHidden: boolean): void {
  const others = [...readHiddenIds()].filter((id) => id !== listingId);
  cacheList(isHidden ? [listingId, ...others] : others);
}

/** Asks the server for the list, and gives it, or nothing when it did not come. Never rejects. */
export async function loadHiddenList(): Promise<string[] | undefined> {
  try {
    // Outside the cache, where a refusal would take the list away.
    const { data } = await client.query({ query, fetchPolicy: 'no-cache' });
    const answer = data?.allHiddenListingIds;
    if (answer?.__typename === 'AllHiddenListingIdsSuccess') return cacheList(answer.hiddenListingIds);
  } catch (error) {
    logger.warning('Could not load the hidden listings', { kind: getErrorKind(error) });
  }
  return undefined;
}
