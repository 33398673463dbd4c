import { SCREEN, type SearchStackParams } from '@/navigation';
import type * as Home from '@/screens/search/search-home';

import { late } from '../late-code';
import { RouteStack, type RouteTable } from './route-stack';

const SignedInHome = late('SignedInHome')();

function SearchHome() {
  const { SearchScreen }: typeof Home = require('@/screens/search/search-home');
  return <SearchScreen SignedInHome={SignedInHome} />;
}

export const SEARCH_ROUTES: RouteTable<SearchStackParams> = {
  [SCREEN.SEARCH_HOME]: { getComponent: () => SearchHome },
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
