import { skipToken, useQuery } from '@apollo/client/react';

import { LOCAL_MARKET_STATS_QUERY } from '@/graphql';
import type { LocalMarketStatsRouteParams } from '@/navigation';
import { useShownUprn } from '@/services/current-user';

import { useLocalArea } from '../use-local-area';

/** The shown home and its area. What the route brought stands in for them, but only if it is of that home. */
export function useReport({ property: given, insights }: LocalMarketStatsRouteParams = {}) {
  const routeHome = given && 'uprn' in given ? given : undefined;
  const uprn = useShownUprn() ?? routeHome?.uprn;
  const isRouteHome = routeHome !== undefined && routeHome.uprn === uprn;

  const stats = useQuery(LOCAL_MARKET_STATS_QUERY, uprn ? { variables: { uprn } } : skipToken);
  // A skipped query keeps its last answer.
  const loaded = uprn ? stats.data?.property : undefined;
  const property = loaded ?? (isRouteHome ? routeHome : undefined);
  const report = useLocalArea(property?.address?.outcode);
  const area = report.area ?? (isRouteHome && insights && 'name' in insights ? insights : undefined);
  const failed = area ? [] : [stats, report].filter(({ error }) => error);

  return {
    uprn,
    property,
    /** Missing while it isn't known whether the home is on the market. */
    liveListings: loaded?.liveListings,
    area,
    loading: stats.loading || report.loading,
    /** Only after a failure that leaves no report to show. */
    retry: failed.length > 0 ? () => Promise.all(failed.map(({ refetch }) => refetch())) : undefined,
  };
}
