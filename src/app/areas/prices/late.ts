import { HousePricesFiltersScreen } from '@/screens/prices/filters';
import { HousePricesScreen } from '@/screens/prices/home';
import { HousePricesHybridScreen } from '@/screens/prices/map';
import { PropertyDetailsScreen } from '@/screens/prices/property';

export const PRICES_LATE = {
  HousePricesScreen: () => HousePricesScreen,
  PropertyDetailsScreen: () => PropertyDetailsScreen,
  HousePricesHybridScreen: () => HousePricesHybridScreen,
  HousePricesFiltersScreen: () => HousePricesFiltersScreen,
};
