export function chunk<T>(list: readonly T[], size: number): T[][] {
  if (size < 1) return [];
  return Array.from({ length: Math.ceil(list.length / size) }, (_, run) =>
    list.slice(run * size, (run + 1) * size),
  );
}

/** The entries that are there: the API may leave out a list, or single entries of it. */
export function compact<T>(list: readonly (T | null | undefined)[] | null | undefined): T[] {
  return (list ?? []).filter((member): member is T => member !== null && member !== undefined);
}

/** The members by the key that they share, in the order of the list. */
export function groupBy<T, Key>(list: readonly T[], getKey: (member: T) => Key): Map<Key, [T, ...T[]]> {
  const groups = new Map<Key, [T, ...T[]]>();
  for (const member of list) {
    const key = getKey(member);
    const group = groups.get(key);
    if (group) group.push(member);
    else groups.set(key, [member]);
  }
  return groups;
}

/** Keeps the first member for each key. */
export function uniqBy<T>(list: readonly T[], getKey: (member: T) => unknown): T[] {
  const seen = new Set<unknown>();
  return list.filter((member) => {
    const key = getKey(member);
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

/** What has no readable date comes last. */
export function newestFirst<Item>(
  items: readonly Item[],
  dateOf: (item: Item) => string | undefined,
): Item[] {
  const timeOf = (item: Item) => Date.parse(dateOf(item) ?? '') || 0;
  return [...items].sort((a, b) => timeOf(b) - timeOf(a));
}
