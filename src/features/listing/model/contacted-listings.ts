import { useSyncExternalStore } from 'react';

import { storedItem, StorageKeys } from '@/storage';

const NONE: string[] = [];

const isList = (stored: unknown): stored is string[] => Array.isArray(stored);
const contactedListings = storedItem(StorageKeys.APOLLO_CONTACTED_LISTINGS, isList);

/** The listings whose agent has been called or e-mailed from this phone. */
export const getContactedListings = (): string[] => contactedListings.read() ?? NONE;
export const useContactedListings = (): string[] =>
  useSyncExternalStore(contactedListings.watch, getContactedListings);

export function saveContactedListing(listingId: string): void {
  const contacted = getContactedListings();
  if (!contacted.includes(listingId)) contactedListings.write([...contacted, listingId]);
}
