type Change = [listingId: string, isListed: boolean];

/** The newest goes to the front. */
export function changeIds(ids: readonly string[], changes: Iterable<Change>): string[] {
  return [...changes].reduce<string[]>(
    (before, [listingId, isListed]) => {
      const others = before.filter((id) => id !== listingId);
      return isListed ? [listingId, ...others] : others;
    },
    [...ids],
  );
}

type KeepUp = (ids: readonly string[]) => string[];

/**
 * For a list of listings that the server keeps and the user changes. What is stored while an answer is on its
 * way may be missing from it, so `request` caches what `keepUp` makes of that answer. It never rejects.
 */
export function createIdList(request: (keepUp: KeepUp) => Promise<string[] | undefined>) {
  const storedMeanwhile = new Map<string, boolean>();
  const keepUp: KeepUp = (ids) => changeIds(ids, storedMeanwhile);
  let running: Promise<string[] | undefined> | undefined;

  function load(): Promise<string[] | undefined> {
    if (running) return running;
    storedMeanwhile.clear();
    running = request(keepUp).finally(() => (running = undefined));
    return running;
  }

  const noteStored = (listingId: string, isListed: boolean) => void storedMeanwhile.set(listingId, isListed);
  return { load, noteStored };
}
