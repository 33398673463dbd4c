import { skipToken } from '@apollo/client/react';

import { LOCAL_MARKET_STATS_QUERY } from '@/graphql';
import type { LocalMarketStatsRouteParams } from '@/navigation';
import { useQuery } from '@/services/network';

import { usePageHome } from '../../use-page-home';
import { useLocalArea } from '../use-local-area';

/** The page's home and its area. What the route brought stands in for them until they are loaded. */
export function useReport({ property: routeProperty, insights }: LocalMarketStatsRouteParams = {}) {
  const routeHome = routeProperty && 'uprn' in routeProperty ? routeProperty : undefined;
  const routeArea = routeHome && insights && 'name' in insights ? insights : undefined;
  const home = usePageHome(routeHome?.uprn);
  const { uprn } = home;

  const stats = useQuery(LOCAL_MARKET_STATS_QUERY, uprn ? { variables: { uprn } } : skipToken);
  const loaded = stats.data?.property;
  const property = loaded ?? routeHome;
  const report = useLocalArea(property?.address?.outcode);
  const area = report.area ?? routeArea;
  const failed = area ? [] : [home, stats, report].filter(({ error }) => error);

  return {
    uprn,
    property,
    /** Missing while it isn't known whether the home is on the market. */
    liveListings: loaded?.liveListings,
    area,
    loading: home.loading || stats.loading || report.loading,
    /** Only after a failure that leaves no report to show. */
    retry: failed.length > 0 ? () => Promise.all(failed.map(({ refetch }) => refetch())) : undefined,
  };
}
