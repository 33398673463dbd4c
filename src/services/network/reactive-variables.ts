import { makeVar, type ReactiveVar } from '@apollo/client';

import { getItem, setItem } from '@/storage';

type MyHome = { __typename: 'MyHome'; uprn: string };
export type CookieConsent = { necessary: boolean; personalised: boolean; advertising: boolean };

/** Call a variable to read it, call it with a value to replace it, and watch it with `useReactiveVar`. */
export const REACTIVE_VARIABLE = {
  myHome: makeVar<MyHome | undefined>(undefined),
  contactedListings: makeVar<string[]>([]),
  /** Missing until the user has chosen. */
  cookiePreferences: makeVar<CookieConsent | undefined>(undefined),
};

/** Restores a variable and stores every later write. Restoring writes nothing: a key's absence has meaning. */
export function getReactiveVariable<T>(variable: ReactiveVar<T>, key: string): void {
  const stored = getItem<T>(key);
  // The readers of a list count on one, so a damaged record leaves it empty.
  const isDamaged = Array.isArray(variable()) && !Array.isArray(stored);
  if (stored !== null && !isDamaged) variable(stored);

  variable.onNextChange(function store(value) {
    variable.onNextChange(store);
    setItem(key, value);
  });
}
