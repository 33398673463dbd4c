import { useEffect, useMemo, useReducer, type ReactNode } from 'react';

import {
  getHideReason,
  hideListing,
  isListingHidden,
  setHideReason,
  subscribeToHidden,
  unhideListing,
} from './changes';
import { ListingsContext } from './listings-context';
import { useUserLists } from './use-user-lists';

export function ListingsProvider({ children }: { children: ReactNode }) {
  useUserLists();

  // The version makes it another record after each change, which is what redraws its readers.
  const [version, countChange] = useReducer((count: number) => count + 1, 0);
  useEffect(() => subscribeToHidden(countChange), []);
  const listings = useMemo(
    () => ({ version, hideListing, unhideListing, setHideReason, getHideReason, isListingHidden }),
    [version],
  );

  return <ListingsContext value={listings}>{children}</ListingsContext>;
}
