import { SCREEN, type HousePricesStackParams } from '@/navigation';

import { RouteStack, type RouteTable } from './route-stack';

export const HOUSE_PRICES_ROUTES: RouteTable<HousePricesStackParams> = {
  [SCREEN.HOUSE_PRICES_HOME]: {},
  [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: {},
  [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: {},
  [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: {},
};

const screenOptions = { headerShown: false };

export function HousePricesNavigator() {
  return (
    <RouteStack
      routes={HOUSE_PRICES_ROUTES}
      initialRouteName={SCREEN.HOUSE_PRICES_HOME}
      screenOptions={screenOptions}
    />
  );
}
