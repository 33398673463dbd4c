export { HousePricesHybridScreen } from './house-prices-hybrid-screen';
