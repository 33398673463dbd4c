export { SavedListingsScreen } from './saved-listings-screen';
