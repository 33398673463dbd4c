import { DynamicStorageKeys, getItem, setItem, storage } from '@/storage';

/** An account's id, or the e-mail address that a signed-out user entered. */
export type Person = number | string;

const { waitingOptOut } = DynamicStorageKeys;

const isKey = (key: string): key is ReturnType<typeof waitingOptOut> => key.startsWith(waitingOptOut(''));
const isPerson = (stored: unknown): stored is Person =>
  typeof stored === 'number' || typeof stored === 'string';

/** Those whose opt-out the server has not stored yet. */
export const readWaiting = (): Person[] =>
  storage
    .getAllKeys()
    .filter(isKey)
    .map((key) => getItem(key))
    .filter(isPerson);

export const isWaiting = (person: Person) => storage.contains(waitingOptOut(person));

export const setWaiting = (person: Person, waits: boolean) =>
  setItem(waitingOptOut(person), waits ? person : undefined);
