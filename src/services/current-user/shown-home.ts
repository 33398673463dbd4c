import { useSyncExternalStore } from 'react';

import { storedItem, StorageKeys } from '@/storage';
import { isRecord } from '@/utils/json';

type StoredHome = { __typename: 'MyHome'; uprn: string };

const isStoredHome = (stored: unknown): stored is StoredHome =>
  isRecord(stored) && typeof stored.uprn === 'string';

const shownHome = storedItem(StorageKeys.APOLLO_MY_HOME_UPRN, isStoredHome);

/** The property that My Home shows. */
export const getShownUprn = (): string | undefined => shownHome.read()?.uprn;
export const useShownUprn = (): string | undefined => useSyncExternalStore(shownHome.watch, getShownUprn);

/** Points My Home at a property, or at none. */
export function showHome(uprn: string | undefined): void {
  shownHome.write(uprn ? { __typename: 'MyHome', uprn } : undefined);
}
