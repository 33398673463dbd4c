export { HousePricesFiltersScreen } from '@/screens/prices/filters';
export { HousePricesScreen } from '@/screens/prices/home';
export { HousePricesHybridScreen } from '@/screens/prices/map';
export { PropertyDetailsScreen } from '@/screens/prices/property';
