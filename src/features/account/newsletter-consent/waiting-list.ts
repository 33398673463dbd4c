import { getItem, setItem, StorageKeys } from '@/storage';

const KEY = StorageKeys.WAITING_OPT_OUTS;

/** An account's id, or the address that somebody gave who was signed out. */
export type Person = number | string;

const isPerson = (stored: unknown): stored is Person => ['number', 'string'].includes(typeof stored);

/** Those whose opt-out the server has not stored yet. */
export function readWaiting(): Person[] {
  const stored = getItem(KEY);
  return Array.isArray(stored) ? stored.filter(isPerson) : [];
}

export const isWaiting = (person: Person) => readWaiting().includes(person);

export function setWaiting(person: Person, waits: boolean): void {
  const others = readWaiting().filter((other) => other !== person);
  const all = waits ? [...others, person] : others;
  setItem(KEY, all.length > 0 ? all : undefined);
}
