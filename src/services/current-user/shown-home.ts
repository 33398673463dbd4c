import { useSyncExternalStore } from 'react';

import { DynamicStorageKeys, getItem, setItem, storedItem, StorageKeys } from '@/storage';
import { isRecord } from '@/utils/json';

import { getSignedInUserId } from './is-signed-in';

type StoredHome = { __typename: 'MyHome'; uprn: string };

const isStoredHome = (stored: unknown): stored is StoredHome =>
  isRecord(stored) && typeof stored.uprn === 'string';

const shownHome = storedItem(StorageKeys.APOLLO_MY_HOME_UPRN, isStoredHome);

/** The property that My Home shows. */
export const getShownUprn = (): string | undefined => shownHome.read()?.uprn;
export const useShownUprn = (): string | undefined => useSyncExternalStore(shownHome.watch, getShownUprn);

/**
 * Points My Home at the first of the user's homes, or at none. That is no choice of theirs: a server that has ended the
 * session answers as if they had no home, before anybody notices.
 */
export function showFirstHome(uprn: string | undefined): void {
  shownHome.write(uprn ? { __typename: 'MyHome', uprn } : undefined);
}

/** Points My Home at the property that the user has chosen, or at none if they have removed it. */
export function showHome(uprn: string | undefined): void {
  showFirstHome(uprn);
  const userId = getSignedInUserId();
  if (userId !== undefined) setItem(DynamicStorageKeys.chosenHome(userId), uprn);
}

/** For a user who signs in again, after the server has ended their session. */
export function showChosenHome(userId: number): void {
  const uprn = getItem<string>(DynamicStorageKeys.chosenHome(userId));
  if (uprn) showFirstHome(uprn);
}
