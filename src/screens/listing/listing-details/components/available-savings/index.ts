export { AvailableSavings } from './available-savings';
export { getOfferedSavings } from './savings';
