import { newestFirst } from '@/utils/list';

import { SOURCE_PRIORITY, type FeedListing, type FeedSourceType } from './feed-item';

type Placed = { listingId: string };

/** Drawn once, so that homes keep their places until the app is started again. */
const RUN_SEED = Math.floor(Math.random() * (2 ** 32 - 1));

const PACED_INTERVAL = 10;

/** Splits a total over ranked lists in the ratio n : n - 1 : … : 1, in whole numbers. */
export function allocateWeighting(n: number, total: number): number[] {
  const parts = (n * (n + 1)) / 2;
  const shares = Array.from({ length: n }, (_, rank) => ((n - rank) / parts) * total);
  const leftOver = shares.reduce((rest, share) => rest - Math.floor(share), total);
  const roundedUp = [...shares].sort((a, b) => (b % 1) - (a % 1)).slice(0, leftOver);
  return shares.map((share) => Math.floor(share) + (roundedUp.includes(share) ? 1 : 0));
}

export function insertAtStableRandomPositions<Item extends Placed>(
  base: readonly Item[],
  extras: readonly Item[],
  seed = RUN_SEED,
): Item[] {
  const result = [...base];
  for (const extra of extras) {
    const hash = [...extra.listingId].reduce((sum, character) => sum * 31 + character.charCodeAt(0), seed);
    result.splice(hash % (result.length + 1), 0, extra);
  }
  return result;
}

/** Every run of `interval` rows gets one item of each extra list. What is left of those comes at the end. */
export function insertAtPacedIntervals<Item extends Placed>(
  base: readonly Item[],
  extraLists: readonly (readonly Item[])[],
  interval: number,
  seed = RUN_SEED,
): Item[] {
  const rest = [...base];
  const queues = extraLists.map((list) => [...list]);
  const result: Item[] = [];

  while (rest.length > 0) {
    const extras = queues.flatMap((queue) => queue.splice(0, 1));
    const block = rest.splice(0, Math.max(1, interval - extras.length));
    result.push(...insertAtStableRandomPositions(block, extras, seed));
  }
  return [...result, ...queues.flat()];
}

const priorityOf = ({ attribution }: FeedListing) => SOURCE_PRIORITY[attribution.sourceType];

/** Each home once: new ones by date, with the other kinds spread among them. */
export function combineListingSources(sources: readonly (readonly FeedListing[])[]): FeedListing[] {
  const byId = new Map<string, FeedListing>();
  for (const listing of sources.flat()) {
    const held = byId.get(listing.listingId);
    if (!held || priorityOf(listing) >= priorityOf(held)) byId.set(listing.listingId, listing);
  }
  const from = (...types: FeedSourceType[]) =>
    [...byId.values()].filter(({ attribution }) => types.includes(attribution.sourceType));

  const dated = newestFirst(from('saved_search', 'sold_nearby'), (listing) => listing.lastPublishedDate);
  const base = insertAtStableRandomPositions(dated, from('recommended_property'));
  return insertAtPacedIntervals(base, [from('previously_saved'), from('price_drop')], PACED_INTERVAL);
}

/**
 * Merges another load into a feed that the user may be reading. Known homes keep their order, or a single new one would
 * move most of them. A new home follows the same home as in the new order. A missing one is removed, unless its source
 * failed.
 */
export function followListings(
  shown: readonly FeedListing[],
  latest: readonly FeedListing[],
  failedTypes: readonly FeedSourceType[],
): FeedListing[] {
  const renewed = new Map(latest.map((listing) => [listing.listingId, listing]));
  const shownIds = new Set(shown.map(({ listingId }) => listingId));
  /** New homes, by the known one that they follow. Those at the top follow none. */
  const added = new Map<string | undefined, FeedListing[]>();
  let knownId: string | undefined;
  for (const listing of latest) {
    if (shownIds.has(listing.listingId)) knownId = listing.listingId;
    else added.set(knownId, [...(added.get(knownId) ?? []), listing]);
  }

  const rest = shown.flatMap((listing) => {
    const hasSourceFailed = failedTypes.includes(listing.attribution.sourceType);
    const kept = renewed.get(listing.listingId) ?? (hasSourceFailed ? listing : undefined);
    const followers = added.get(listing.listingId) ?? [];
    return kept ? [kept, ...followers] : followers;
  });
  return [...(added.get(undefined) ?? []), ...rest];
}
