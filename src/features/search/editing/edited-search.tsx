import { useLayoutEffect, useState, type ReactNode } from 'react';

import type { SearchParams } from '@/state/search-filters';

import { loadSearch } from './load-search';

type Props = {
  /** Without one, the search that is in the store goes on. */
  search: SearchParams | undefined;
  children: ReactNode;
};

/**
 * Around filter controls: they edit the store, which may hold another search than the one on show. So they are
 * drawn once theirs is there, still before the first paint.
 */
export function EditedSearch({ search, children }: Props) {
  const [first] = useState(search);
  const [isReady, setIsReady] = useState(!first);

  useLayoutEffect(() => {
    if (!first) return;
    loadSearch(first);
    setIsReady(true);
  }, [first]);

  return isReady ? children : null;
}
