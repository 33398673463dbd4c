import { isRecord } from './json';

/** Compares plain data: lists, records and simple values. A missing field equals an undefined one. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((member, index) => isDeepEqual(member, b[index]));
  }
  if (a instanceof Date || b instanceof Date) {
    return a instanceof Date && b instanceof Date && a.getTime() === b.getTime();
  }
  return (
    isRecord(a) && isRecord(b) && Object.keys({ ...a, ...b }).every((key) => isDeepEqual(a[key], b[key]))
  );
}

/** Whether a record says what the changes ask for, those that are undefined aside. What it lacks counts as null. */
export function holds(record: object | null | undefined, changes: object): boolean {
  const held = new Map<string, unknown>(Object.entries(record ?? {}));
  return Object.entries(changes).every(
    ([field, value]) => value === undefined || isDeepEqual(held.get(field) ?? null, value),
  );
}
