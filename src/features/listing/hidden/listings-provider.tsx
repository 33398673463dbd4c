import { useEffect, useMemo, useReducer, type ReactNode } from 'react';

import { useFreshIdLists } from '@/features/listing/id-list';
import { loadFavourites } from '@/features/listing/saved';

import {
  getHideReason,
  hideListing,
  isListingHidden,
  setHideReason,
  subscribeToHidden,
  unhideListing,
} from './changes';
import { loadHiddenList } from './hidden-list';
import { ListingsContext } from './listings-context';
import { useServerList } from './use-server-list';

const ID_LISTS = [loadHiddenList, loadFavourites];

export function ListingsProvider({ children }: { children: ReactNode }) {
  useServerList();
  useFreshIdLists(ID_LISTS);

  // The version makes it another record after each change, which is what redraws its readers.
  const [version, countChange] = useReducer((count: number) => count + 1, 0);
  useEffect(() => subscribeToHidden(countChange), []);
  const listings = useMemo(
    () => ({ version, hideListing, unhideListing, setHideReason, getHideReason, isListingHidden }),
    [version],
  );

  return <ListingsContext value={listings}>{children}</ListingsContext>;
}
