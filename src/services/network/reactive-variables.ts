import { makeVar, type ReactiveVar } from '@apollo/client';

import { getItem, setItem, type StorageKey } from '@/storage';
import { isRecord } from '@/utils/json';
import { logger } from '@/utils/logger';

type MyHome = { __typename: 'MyHome'; uprn: string };
export type CookieConsent = { necessary: boolean; personalised: boolean; advertising: boolean };

/** Call a variable to read it, call it with a value to replace it, and watch it with `useReactiveVar`. */
export const REACTIVE_VARIABLE = {
  myHome: makeVar<MyHome | undefined>(undefined),
  contactedListings: makeVar<string[]>([]),
  /** Missing until the user has chosen. */
  cookiePreferences: makeVar<CookieConsent | undefined>(undefined),
};

/** Whether a stored record says yes or no to each purpose. Any other answer must not pass for a yes. */
export function isCookieConsent(stored: unknown): boolean {
  if (!isRecord(stored)) return false;
  const { necessary, personalised, advertising } = stored;
  return [necessary, personalised, advertising].every((choice) => typeof choice === 'boolean');
}

/**
 * Restores a variable and stores every later write. Restoring writes nothing: a key's absence has meaning.
 * A record that another version left in a shape of its own counts as absent.
 */
export function getReactiveVariable<T>(
  variable: ReactiveVar<T>,
  key: StorageKey,
  isUsable: (stored: unknown) => boolean,
): void {
  const stored = getItem<T>(key);
  if (stored !== null && isUsable(stored)) variable(stored);
  else if (stored !== null) logger.error('A stored value has the wrong shape', { key });

  variable.onNextChange(function store(value) {
    variable.onNextChange(store);
    setItem(key, value);
  });
}
