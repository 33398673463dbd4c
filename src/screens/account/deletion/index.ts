export { AccountDeletionScreen } from './account-deletion-screen';
