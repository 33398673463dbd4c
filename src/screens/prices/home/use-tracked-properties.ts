import { NetworkStatus } from '@apollo/client';
import { useCallback, useEffect, useMemo } from 'react';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT as PAGE_SIZE } from '@/config';
import type { FurtherPages } from '@/design-system/paging';
import { notifyFailure } from '@/design-system/toast';
import {
  HOUSE_PRICES_TRACKED_PROPERTIES_QUERY,
  type HousePricesTrackedPropertiesQuery,
  type HousePricesTrackedPropertiesQueryVariables,
} from '@/graphql';
import { usePricesNavigation } from '@/navigation';
import { refetchQuery, renew, useQuery, useRenewal } from '@/services/network';

export type TrackedItem = HousePricesTrackedPropertiesQuery['user']['trackedProperties']['items'][number];
export type TrackedProperties = ReturnType<typeof useTrackedProperties>;

const NO_ITEMS: TrackedItem[] = [];

/** The cache joins it to the list. Not by Apollo's `fetchMore`, which drops other changes of the list meanwhile. */
const pageOf = (variables: HousePricesTrackedPropertiesQueryVariables) => ({
  query: HOUSE_PRICES_TRACKED_PROPERTIES_QUERY,
  variables,
  errorPolicy: 'all' as const,
});

/** The properties that the user tracks, page by page. */
export function useTrackedProperties() {
  const navigation = usePricesNavigation();
  const { data, error, loading, networkStatus, refetch } = useQuery(HOUSE_PRICES_TRACKED_PROPERTIES_QUERY, {
    variables: { offset: 0, limit: PAGE_SIZE },
    fetchPolicy: 'cache-first',
    errorPolicy: 'all',
  });
  const { items: held = NO_ITEMS, total = 0 } = data?.user.trackedProperties ?? {};

  // All pages as one, with room for new items at the top.
  useRenewal(async () => {
    if (!loading) await renew(pageOf({ offset: 0, limit: held.length + PAGE_SIZE }));
  });
  // A property that is no longer tracked leaves at once, before the list is fetched again.
  const items = useMemo(
    () => held.filter(({ property }) => property.trackedProperty?.isTracked !== false),
    [held],
  );

  // The query's own result tells of a failure.
  const handleRefetch = useCallback(() => void refetch().catch(() => undefined), [refetch]);

  const firstLoadError = data ? undefined : error;
  useEffect(() => {
    if (firstLoadError && navigation.isFocused()) notifyFailure();
  }, [firstLoadError, navigation]);

  async function loadNextPage() {
    const page = await refetchQuery(pageOf({ offset: held.length, limit: PAGE_SIZE }));
    if (!page.data) throw page.error;
  }
  const pages: FurtherPages = {
    held,
    loading,
    hasNextPage: held.length < total,
    loadNextPage,
  };

  return {
    items,
    isFirstLoad: loading && !data,
    isRefreshing: networkStatus === NetworkStatus.refetch,
    handleRefetch,
    pages,
  };
}
