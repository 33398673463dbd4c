export { DealEndDateScreen } from './deal-end-date-screen';
