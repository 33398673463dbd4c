import { useSyncExternalStore } from 'react';

import { storedItem, StorageKeys } from '@/storage';

/** The name of a search, and the id of the saved search that it is. */
type Note = readonly [name: string, savedSearchId: string];

/** Newest first. */
export type SavedSearchNotes = readonly Note[];

const MAX_NOTES = 50;
const NONE: SavedSearchNotes = [];

const isNote = (entry: unknown): entry is Note =>
  Array.isArray(entry) && entry.length === 2 && entry.every((text) => typeof text === 'string');

const stored = storedItem(
  StorageKeys.SAVED_SEARCH_NOTES,
  (value): value is Note[] => Array.isArray(value) && value.every(isNote),
);

/** What this phone knows of saved searches before their list has come, and what that list leaves out. */
export const getSavedSearchNotes = (): SavedSearchNotes => stored.read() ?? NONE;
export const useSavedSearchNotes = (): SavedSearchNotes =>
  useSyncExternalStore(stored.watch, getSavedSearchNotes);

export function addNotes(names: readonly string[], savedSearchId: string): void {
  const others = getSavedSearchNotes().filter(([name]) => !names.includes(name));
  stored.write([...names.map((name): Note => [name, savedSearchId]), ...others].slice(0, MAX_NOTES));
}

export function removeNotes(savedSearchId: string): void {
  stored.write(getSavedSearchNotes().filter(([, id]) => id !== savedSearchId));
}
