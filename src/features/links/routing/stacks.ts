import { SCREEN, type ResetState, type RouteName, type RouteParams, type TabName } from '@/navigation';

/** A route with the parameters that its name asks for. */
export type Route = {
  [Name in RouteName]: { name: Name; state?: ResetState } & (undefined extends RouteParams[Name]
    ? { params?: RouteParams[Name] }
    : { params: RouteParams[Name] });
}[RouteName];

/** Bottom first; the last route is shown. */
export const stackOf = (...routes: Route[]): ResetState => ({ index: routes.length - 1, routes });

const tabsAt = (tab: Extract<Route, { name: TabName }>): Route => ({
  name: SCREEN.TABS,
  state: stackOf(tab),
});

export const searchTab = (...routes: Route[]) =>
  tabsAt({ name: SCREEN.SEARCH_NAVIGATOR, state: stackOf(...routes) });

export const pricesTab = (...routes: Route[]) =>
  tabsAt({ name: SCREEN.HOUSE_PRICES_NAVIGATOR, state: stackOf(...routes) });

export const myHomeTab = (params?: RouteParams[typeof SCREEN.MY_HOME]) =>
  tabsAt({ name: SCREEN.MY_HOME, params });
