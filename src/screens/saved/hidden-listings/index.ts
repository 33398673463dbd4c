export { HiddenListingsScreen } from './hidden-listings-screen';
