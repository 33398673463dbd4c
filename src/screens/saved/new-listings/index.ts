export { NewListingsScreen } from './new-listings-screen';
