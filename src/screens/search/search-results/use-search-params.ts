import { useCallback, useEffect, useMemo, useState } from 'react';

import { SearchSortOrder } from '@/config';
import type { SCREEN, ScreenProps } from '@/navigation';
import { selectSortOrder, setSavedSearchId, setSortOrder } from '@/state/search';
import type { SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { store, useAppDispatch } from '@/state/store';
import { useLatest } from '@/utils/hooks';

import { useSortOrders } from './sort/sort-orders';

export type SortedSearchParams = SearchParams & { sortOrder: SearchSortOrder };

/**
 * The search that the screen shows. It lives in the route, so whoever returns here with other parameters
 * changes it, and in the browser the address always names what is on the screen.
 */
export function useSearchParams({ route, navigation }: ScreenProps<typeof SCREEN.SEARCH_RESULTS>) {
  const { filterParams } = route.params;
  const dispatch = useAppDispatch();

  // A route without an order, such as the one from the filters, keeps the order that was shown before.
  const [wantedOrder, setWantedOrder] = useState(
    () => filterParams.sortOrder ?? selectSortOrder(store.getState()),
  );
  if (filterParams.sortOrder && filterParams.sortOrder !== wantedOrder)
    setWantedOrder(filterParams.sortOrder);

  const orders = useSortOrders(Boolean(filterParams.filters.semanticKeywords?.length));
  const sortOrder = orders.includes(wantedOrder) ? wantedOrder : SearchSortOrder.RECOMMENDED;

  // The next search starts with the order that this one was opened with.
  const [openingOrder] = useState(wantedOrder);
  useEffect(() => {
    dispatch(setSortOrder(openingOrder));
  }, [dispatch, openingOrder]);

  const searchParams = useMemo<SortedSearchParams>(
    () => ({ ...filterParams, page: 1, sortOrder }),
    [filterParams, sortOrder],
  );

  const latest = useLatest(searchParams);
  const change = useCallback(
    (changes: Partial<SearchParams>) =>
      navigation.setParams({ filterParams: { ...latest.current, ...changes }, searchResults: undefined }),
    [navigation, latest],
  );

  const sortBy = useCallback(
    (order: SearchSortOrder) => {
      dispatch(setSortOrder(order));
      change({ sortOrder: order });
    },
    [dispatch, change],
  );

  const updateFilters = useCallback(
    (changes: Partial<SearchParamsFilters>) => {
      dispatch(setSavedSearchId(null));
      change({ filters: { ...latest.current.filters, ...changes } });
    },
    [dispatch, change, latest],
  );

  return { searchParams, sortBy, updateFilters };
}
