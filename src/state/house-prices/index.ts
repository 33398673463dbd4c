export * from './house-prices-slice';
