import { NetworkStatus } from '@apollo/client';
import { useCallback, useEffect, useMemo } from 'react';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT as PAGE_SIZE } from '@/config';
import type { FurtherPages } from '@/design-system/paging';
import { notifyFailure } from '@/design-system/toast';
import { HOUSE_PRICES_TRACKED_PROPERTIES_QUERY, type HousePricesTrackedPropertiesQuery } from '@/graphql';
import { usePricesNavigation } from '@/navigation';
import { isAnswered, useQuery, useRenewal } from '@/services/network';
import { uniqBy } from '@/utils/list';

type Answer = HousePricesTrackedPropertiesQuery;
export type TrackedItem = Answer['user']['trackedProperties']['items'][number];
export type TrackedProperties = ReturnType<typeof useTrackedProperties>;

const NO_ITEMS: TrackedItem[] = [];

type Page = Record<'offset' | 'limit' | 'serverTotal' | 'newItemsCount' | 'combinedItemsCount', number>;

/** The server may announce more than it has. An empty page ends the list, and so does a last page that is short. */
function calculateAdjustedTotal({ offset, limit, serverTotal, newItemsCount, combinedItemsCount }: Page) {
  const isShortLastPage = offset + limit >= serverTotal && newItemsCount < limit;
  return newItemsCount === 0 || isShortLastPage ? Math.min(combinedItemsCount, serverTotal) : serverTotal;
}

function addItems({ user }: Answer, further: readonly TrackedItem[] = []): Answer {
  const list = user.trackedProperties;
  const items = uniqBy([...list.items, ...further], ({ property }) => property.uprn);
  return { user: { ...user, trackedProperties: { ...list, items } } };
}

function appendPage(held: Answer, page: Answer, offset: number): Answer {
  const { user } = addItems(held, page.user.trackedProperties.items);
  const list = held.user.trackedProperties;
  const { items } = user.trackedProperties;
  const total = calculateAdjustedTotal({
    offset,
    limit: PAGE_SIZE,
    serverTotal: list.total,
    newItemsCount: items.length - list.items.length,
    combinedItemsCount: items.length,
  });
  return { user: { ...user, trackedProperties: { ...list, items, total } } };
}

/** The properties that the user tracks, page by page. */
export function useTrackedProperties() {
  const navigation = usePricesNavigation();
  const { data, error, networkStatus, refetch, fetchMore, ...query } = useQuery(
    HOUSE_PRICES_TRACKED_PROPERTIES_QUERY,
    { variables: { offset: 0, limit: PAGE_SIZE }, fetchPolicy: 'cache-first', errorPolicy: 'all' },
  );
  const loading = query.loading && networkStatus !== NetworkStatus.fetchMore;
  const { items: held = NO_ITEMS, total = 0 } = data?.user.trackedProperties ?? {};

  // Fetches all pages as one, with room for new items at the top. A page that is loaded meanwhile stays below.
  useRenewal(async () => {
    const variables = { offset: 0, limit: held.length > PAGE_SIZE ? held.length + PAGE_SIZE : PAGE_SIZE };
    if (loading || isAnswered({ query: HOUSE_PRICES_TRACKED_PROPERTIES_QUERY, variables })) return;
    await fetchMore({
      variables,
      updateQuery: (oldList, { fetchMoreResult: newList }) =>
        addItems(newList, oldList?.user.trackedProperties?.items.slice(held.length)),
    }).catch(() => undefined);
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
    const offset = held.length;
    await fetchMore({
      variables: { offset },
      // A refresh or a change of user may have replaced the list that this page continues, or left nothing of it,
      // whatever the types say.
      updateQuery: (answer, { fetchMoreResult: page }) =>
        answer?.user.userId === page.user.userId && answer.user.trackedProperties?.items.length === offset
          ? appendPage(answer, page, offset)
          : answer,
    });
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
