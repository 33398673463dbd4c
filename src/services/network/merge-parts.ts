import { isRecord } from '@/utils/json';

/** Whether two values can be views of the same thing: whatever both of them hold is equal. */
function agree(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => agree(item, b[index]));
  }
  if (isRecord(a) && isRecord(b)) {
    const sharedKeys = Object.keys(a).filter((key) => key in b);
    return sharedKeys.every((key) => agree(a[key], b[key]));
  }
  return a === b;
}

/**
 * Adds the selected parts of a nested record to those that other documents have cached. Replacing it
 * would leave their screens short of a field, and two such screens would refetch each other for ever.
 *
 * List items have no identity, so they are joined only while the list is visibly still the same.
 */
export function mergeParts(existing: unknown, incoming: unknown): unknown {
  if (Array.isArray(existing) && Array.isArray(incoming)) {
    return agree(existing, incoming)
      ? incoming.map((item, index) => mergeParts(existing[index], item))
      : incoming;
  }

  // References and JSON values have no type name; they are whole as they come.
  if (!isRecord(existing) || !isRecord(incoming) || !incoming.__typename) return incoming;
  if (existing.__typename !== incoming.__typename) return incoming;

  const merged = { ...existing };
  for (const [key, value] of Object.entries(incoming)) merged[key] = mergeParts(existing[key], value);
  return merged;
}
