export { HousePricesFiltersScreen } from './house-prices-filters-screen';
