/*
 * Settles what the ad server may learn about the user. Without consent there is no id, and none is
 * read or made. With it, a signed-in user's own id comes first if it is long enough, and otherwise
 * the installation's stored one, which is replaced when missing or too short.
 */
import { useMemo } from 'react';

import { randomUUID } from '@/platform/system/crypto';
import { allowsPersonalAds, useCookieConsent } from '@/services/cookie-consent';
import { useFetchUser } from '@/services/current-user';
import { storage, StorageKeys } from '@/storage';

const MIN_LENGTH = 32;

const isUsable = (id: string | null | undefined): id is string => (id?.length ?? 0) >= MIN_LENGTH;

/** This installation's publisher-provided id, made when it is first needed. */
function getGamPpid(): string {
  const stored = storage.getString(StorageKeys.GAM_PUBLISHER_PROVIDED_ID);
  if (isUsable(stored)) return stored;

  // Two UUIDs of 36 characters lose four hyphens each, which leaves 64.
  const id = (randomUUID() + randomUUID()).replaceAll('-', '');
  storage.set(StorageKeys.GAM_PUBLISHER_PROVIDED_ID, id);
  return id;
}

export const useAdConsent = (): boolean => allowsPersonalAds(useCookieConsent());

/** The id by which the ad server may recognise the user. */
export function useGamPpid(): string | undefined {
  const hasConsent = useAdConsent();
  const user = useFetchUser().userResponse?.user;
  const userUuid = user?.loggedIn ? user.userUuid : undefined;

  return useMemo(() => {
    if (!hasConsent) return undefined;
    return isUsable(userUuid) ? userUuid : getGamPpid();
  }, [hasConsent, userUuid]);
}
