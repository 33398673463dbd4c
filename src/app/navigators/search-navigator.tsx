import { SCREEN, type SearchStackParams } from '@/navigation';
import { late } from '../late-code';
import { RouteStack, type RouteTable } from './route-stack';

export const SEARCH_ROUTES: RouteTable<SearchStackParams> = {
  [SCREEN.SEARCH_HOME]: { getComponent: () => require('@/screens/search/search-home').SearchScreen },
  [SCREEN.SEARCH_LOCATIONS]: {
    getComponent: late('SearchLocationsScreen'),
  },
  [SCREEN.SEARCH_FILTERS]: {
    getComponent: late('SearchFiltersScreen'),
  },
  [SCREEN.SEARCH_RESULTS]: {
    getComponent: late('SearchResultsScreen'),
  },
  [SCREEN.SEARCH_RESULTS_MAP_VIEW]: {},
  [SCREEN.SEARCH_PREFERENCES]: {
    options: { headerShown: true, title: 'Your search preferences', headerTitleAlign: 'center' },
  },
  [SCREEN.SEARCH_SEMANTIC]: {},
};

const screenOptions = { headerShown: false };

export function SearchNavigator() {
  return (
    <RouteStack routes={SEARCH_ROUTES} initialRouteName={SCREEN.SEARCH_HOME} screenOptions={screenOptions} />
  );
}
