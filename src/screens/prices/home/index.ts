export { HousePricesScreen } from './house-prices-screen';
