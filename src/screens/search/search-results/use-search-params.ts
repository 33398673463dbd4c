import { useCallback, useEffect, useMemo, useState } from 'react';

import { SearchSortOrder } from '@/config';
import { toIdealFeatures } from '@/features/search/editing';
import type { IdealFeature, SCREEN, ScreenProps } from '@/navigation';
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
  const { filterParams, semanticFeatures, isOrderChosen } = route.params;
  const { semanticKeywords } = filterParams.filters;
  const dispatch = useAppDispatch();

  const orders = useSortOrders(Boolean(semanticKeywords?.length));
  const hasBestMatch = orders.includes(SearchSortOrder.BEST_MATCH);
  const routeOrder = hasBestMatch && !isOrderChosen ? SearchSortOrder.BEST_MATCH : filterParams.sortOrder;

  // A route without an order, such as the one from the filters, keeps the order that was shown before.
  const [wantedOrder, setWantedOrder] = useState(() => routeOrder ?? selectSortOrder(store.getState()));
  if (routeOrder && routeOrder !== wantedOrder) setWantedOrder(routeOrder);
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
      navigation.setParams({
        filterParams: { ...latest.current, ...changes },
        searchResults: undefined,
        isOrderChosen: true,
      }),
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

  const features = useMemo(
    () => toIdealFeatures(semanticKeywords, semanticFeatures),
    [semanticKeywords, semanticFeatures],
  );

  const applyFeatures = useCallback(
    (chosen: IdealFeature[]) => {
      const keywords = chosen.length > 0 ? chosen.map(({ value }) => value) : undefined;
      const order = keywords ? SearchSortOrder.BEST_MATCH : SearchSortOrder.RECOMMENDED;
      dispatch(setSavedSearchId(null));
      dispatch(setSortOrder(order));
      change({ sortOrder: order, filters: { ...latest.current.filters, semanticKeywords: keywords } });
      navigation.setParams({ semanticFeatures: chosen });
    },
    [dispatch, change, latest, navigation],
  );

  return { searchParams, hasBestMatch, features, sortBy, updateFilters, applyFeatures };
}
