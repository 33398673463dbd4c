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

function cacheList(ids: Iterable<string>, changes: Iterable<[listingId: string, isHidden: boolean]>) {
  const hidden = new Set(ids);
  for (const [listingId, isHidden] of changes) {
    if (isHidden) hidden.add(listingId);
    else hidden.delete(listingId);
  }
  client.writeQuery({
    query,
    data: {
      allHiddenListingIds: { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds: [...hidden] },
    },
  });
}

// Stored while a list was on its way, which may have left the server before.
const storedMeanwhile = new Map<string, boolean>();

/** Brings the cached list up to what the server has just agreed to. */
export function noteStored(listingId: string, isHidden: boolean): void {
  storedMeanwhile.set(listingId, isHidden);
  cacheList(readHiddenIds(), [[listingId, isHidden]]);
}

async function requestList(): Promise<boolean> {
  storedMeanwhile.clear();
  try {
    const { data } = await client.query({ query, fetchPolicy: 'no-cache' });
    const answer = data?.allHiddenListingIds;
    if (answer?.__typename !== 'AllHiddenListingIdsSuccess') return false;
    cacheList(answer.hiddenListingIds, storedMeanwhile);
    return true;
  } catch (error) {
    logger.warning('Could not load the hidden listings', { kind: getErrorKind(error) });
    return false;
  }
}

let request: Promise<boolean> | undefined;

/** Asks the server for the list, and answers whether it came. Never rejects. */
export function loadHiddenList(): Promise<boolean> {
  request ??= requestList().finally(() => (request = undefined));
  return request;
}
