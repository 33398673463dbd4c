export const PRICES_LATE = {
  HousePricesScreen: () =>
    (require('@/screens/prices/home') as typeof import('@/screens/prices/home')).HousePricesScreen,
  PropertyDetailsScreen: () =>
    (require('@/screens/prices/property') as typeof import('@/screens/prices/property'))
      .PropertyDetailsScreen,
  HousePricesHybridScreen: () =>
    (require('@/screens/prices/map') as typeof import('@/screens/prices/map')).HousePricesHybridScreen,
  HousePricesFiltersScreen: () =>
    (require('@/screens/prices/filters') as typeof import('@/screens/prices/filters'))
      .HousePricesFiltersScreen,
};
