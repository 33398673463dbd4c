import type {
  HousePricesStackParams,
  RootStackParams,
  RouteParams,
  SearchStackParams,
  TabParams,
} from './params';
import { SCREEN, TABS, type RouteName, type TabName } from './screen';

/** A route's name, followed by the parameters that it asks for. */
export type Destination<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

type StackRouteName = keyof SearchStackParams | keyof HousePricesStackParams;
export type NameInTabs = keyof TabParams | StackRouteName;

type PlainRoute = { name: string; params?: object; state?: { index: number; routes: PlainRoute[] } };

/** Only the functions below make it, so that nothing unchecked lies in the tabs. */
declare const checked: unique symbol;
type TabsRoute = { name: typeof SCREEN.TABS; state: PlainRoute['state']; [checked]: true };

type RouteOf<Params> = {
  [Name in keyof Params]: { name: Name } & (undefined extends Params[Name]
    ? { params?: Params[Name] }
    : { params: Params[Name] });
}[keyof Params];

/** A route of the root stack, with the parameters that its name asks for. */
export type RootRoute = TabsRoute | RouteOf<Omit<RootStackParams, typeof SCREEN.TABS>>;

const TAB_OF: Record<StackRouteName, TabName> = {
  [SCREEN.SEARCH_HOME]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_LOCATIONS]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_FILTERS]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_RESULTS]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_RESULTS_MAP_VIEW]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_PREFERENCES]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.SEARCH_SEMANTIC]: SCREEN.SEARCH_NAVIGATOR,
  [SCREEN.HOUSE_PRICES_HOME]: SCREEN.HOUSE_PRICES_NAVIGATOR,
  [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: SCREEN.HOUSE_PRICES_NAVIGATOR,
  [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: SCREEN.HOUSE_PRICES_NAVIGATOR,
  [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: SCREEN.HOUSE_PRICES_NAVIGATOR,
};

const isStackRoute = (name: string): name is StackRouteName => name in TAB_OF;

export const isInTabs = (name: string): name is NameInTabs =>
  isStackRoute(name) || Object.values<string>(TABS).includes(name);

/** Where a screen lies when a tab has a stack of its own. */
export function findStack(name: NameInTabs): { tab: TabName; first: StackRouteName } | undefined {
  if (!isStackRoute(name)) return undefined;
  const tab = TAB_OF[name];
  return { tab, first: tab === SCREEN.SEARCH_NAVIGATOR ? SCREEN.SEARCH_HOME : SCREEN.HOUSE_PRICES_HOME };
}

const stackOf = (...routes: PlainRoute[]) => ({ index: routes.length - 1, routes });

const tabsAt = (tab: PlainRoute) => ({ name: SCREEN.TABS, state: stackOf(tab) }) as TabsRoute;

/** The tabs, opened at one of them or at a screen of a tab's own stack, with that stack's first screen below. */
export function inTabs<Name extends NameInTabs>(...[name, params]: Destination<Name>): TabsRoute {
  const stack = findStack(name);
  if (!stack) return tabsAt({ name, params });
  const below = name === stack.first ? [] : [{ name: stack.first }];
  return tabsAt({ name: stack.tab, state: stackOf(...below, { name, params }) });
}

/** The same without the first screen, which then loads only when the user goes back to it. */
export function aloneInTabs<Name extends StackRouteName>(...[name, params]: Destination<Name>): TabsRoute {
  return tabsAt({ name: TAB_OF[name], state: stackOf({ name, params }) });
}
