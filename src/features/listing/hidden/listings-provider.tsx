import { useMemo, type ReactNode } from 'react';

import { hideListing, setHideReason, unhideListing } from './changes';
import { getHideReason, isListingHidden, useHiddenVersion } from './hidden-store';
import { ListingsContext } from './listings-context';
import { useServerList } from './use-server-list';

export function ListingsProvider({ children }: { children: ReactNode }) {
  useServerList();

  // The version makes it another record after each change, which is what redraws its readers.
  const version = useHiddenVersion();
  const listings = useMemo(
    () => ({ version, hideListing, unhideListing, setHideReason, getHideReason, isListingHidden }),
    [version],
  );

  return <ListingsContext value={listings}>{children}</ListingsContext>;
}
