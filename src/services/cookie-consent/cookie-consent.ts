import { useSyncExternalStore } from 'react';

import { storedItem, StorageKeys } from '@/storage';
import { isRecord } from '@/utils/json';

export type CookieConsent = {
  /** Whether the user has answered the question at all. */
  necessary: boolean;
  personalised: boolean;
  advertising: boolean;
};

const NO_ANSWER: CookieConsent = { necessary: false, personalised: false, advertising: false };

/** Any other answer than a plain yes or no to each purpose must not pass for a yes. */
function isCookieConsent(stored: unknown): stored is CookieConsent {
  if (!isRecord(stored)) return false;
  const { necessary, personalised, advertising } = stored;
  return [necessary, personalised, advertising].every((choice) => typeof choice === 'boolean');
}

const consent = storedItem(StorageKeys.APOLLO_COOKIE_PREFERENCES, isCookieConsent);

export const getCookieConsent = (): CookieConsent => consent.read() ?? NO_ANSWER;
export const setCookieConsent = (choices: CookieConsent): void => consent.write(choices);
export const useCookieConsent = (): CookieConsent => useSyncExternalStore(consent.watch, getCookieConsent);

/** Personalised ads, and telling ad networks who the user is, need both consents. */
export const allowsPersonalAds = ({ personalised, advertising }: CookieConsent): boolean =>
  personalised && advertising;
