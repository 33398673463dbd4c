import { navigate, type Destination } from './navigation-ref';
import type { HousePricesStackParams, RootStackParams, SearchStackParams, TabParams } from './params';
import { SCREEN, type TabName } from './screen';

type StackRoute = keyof SearchStackParams | keyof HousePricesStackParams;

const TAB_OF: Record<StackRoute, TabName> = {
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

const FIRST_OF_STACK: string[] = [SCREEN.SEARCH_HOME, SCREEN.HOUSE_PRICES_HOME];

const isStackRoute = (name: string): name is StackRoute => name in TAB_OF;

/** Opens a tab, or a screen of a tab's own stack, from anywhere. What lay above the tabs is closed. */
export function openInTabs<Name extends keyof TabParams | StackRoute>(...[name, params]: Destination<Name>) {
  // `initial: false` keeps the tab's first screen below, also when the tab has not been visited yet.
  const target = isStackRoute(name)
    ? {
        screen: TAB_OF[name],
        params: { screen: name, params, pop: true, initial: FIRST_OF_STACK.includes(name) },
      }
    : { screen: name, params };
  navigate(SCREEN.TABS, target as RootStackParams[typeof SCREEN.TABS]);
}
