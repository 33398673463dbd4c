export { ListingsProvider } from './listings-provider';
