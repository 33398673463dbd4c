import { useCallback, useEffect, useMemo, useState } from 'react';

import { SearchSortOrder } from '@/config';
import { changeSearch, getSearch, toIdealFeatures } from '@/features/search/editing';
import type { IdealFeature, SCREEN, ScreenProps, SearchRecord } from '@/navigation';
import { selectSortOrder, setSortOrder } from '@/state/search';
import type { SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { store, useAppDispatch } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';
import { useLatest } from '@/utils/hooks';

import { useSortOrders } from './sort/sort-orders';

export type SortedSearchParams = SearchParams & { sortOrder: SearchSortOrder };

/** A search whose order and ideal features are settled. */
type SettledSearch = SearchRecord & {
  filterParams: SortedSearchParams;
  semanticFeatures: IdealFeature[];
};

/** The order of the results. Ideal features bring best match along, which is then not stored as the user's choice. */
function useSortOrder({ filterParams, isOrderChosen }: SearchRecord) {
  const dispatch = useAppDispatch();
  const orders = useSortOrders(Boolean(filterParams.filters.semanticKeywords?.length));
  const offersBestMatch = orders.includes(SearchSortOrder.BEST_MATCH);
  const automaticOrder = offersBestMatch && !isOrderChosen ? SearchSortOrder.BEST_MATCH : undefined;

  // A search that names no order keeps the one that was stored as it began, whatever is chosen for others meanwhile.
  const readStoredOrder = () => ({ filterParams, order: selectSortOrder(store.getState()) });
  const [stored, setStored] = useState(readStoredOrder);
  if (stored.filterParams !== filterParams) setStored(readStoredOrder());

  // The next search starts with the order that this one was opened with.
  const [openedWith] = useState(automaticOrder ? undefined : filterParams.sortOrder);
  useEffect(() => {
    if (openedWith) dispatch(setSortOrder(openedWith));
  }, [dispatch, openedWith]);

  const candidates = [automaticOrder, filterParams.sortOrder, stored.order];
  const sortOrder =
    candidates.find((order) => order && orders.includes(order)) ?? SearchSortOrder.RECOMMENDED;
  return { offersBestMatch, sortOrder };
}

/**
 * The search that the screen shows. It lives in the route: navigating back here with other parameters changes it, and
 * in the browser the address always names what is on the screen.
 */
export function useSearchParams({ route, navigation }: ScreenProps<typeof SCREEN.SEARCH_RESULTS>) {
  const { params } = route;
  const { filterParams } = params;
  const dispatch = useAppDispatch();
  const { offersBestMatch, sortOrder } = useSortOrder(params);

  const searchParams = useMemo<SortedSearchParams>(
    () => ({ ...filterParams, page: 1, sortOrder }),
    [filterParams, sortOrder],
  );
  const search = useMemo<SettledSearch>(
    () => ({
      ...getSearch(params),
      filterParams: searchParams,
      semanticFeatures: toIdealFeatures(searchParams.filters.semanticKeywords, params.semanticFeatures),
    }),
    [params, searchParams],
  );

  const latest = useLatest(search);
  const show = useCallback(
    (next: SearchRecord) => navigation.setParams({ ...next, searchResults: undefined }),
    [navigation],
  );

  const sortBy = useCallback(
    (order: SearchSortOrder) => {
      dispatch(setSortOrder(order));
      const { current } = latest;
      show({ ...current, filterParams: { ...current.filterParams, sortOrder: order }, isOrderChosen: true });
    },
    [dispatch, show, latest],
  );

  const updateFilters = useCallback(
    (filters: SearchParamsFilters) => show(changeSearch(latest.current, { filters })),
    [show, latest],
  );

  const applyFeatures = useCallback(
    (chosen: IdealFeature[]) => {
      const semanticKeywords = chosen.length > 0 ? chosen.map(({ value }) => value) : undefined;
      const { filters } = latest.current.filterParams;
      if (isDeepEqual(semanticKeywords ?? [], filters.semanticKeywords ?? [])) return;
      show(changeSearch(latest.current, { filters: { semanticKeywords }, semanticFeatures: chosen }));
    },
    [show, latest],
  );

  return { search, offersBestMatch, sortBy, updateFilters, applyFeatures };
}
