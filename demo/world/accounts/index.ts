export { createAccount } from './account';
export type { Account, EstimateKind, HomeNotes, TrackedHome } from './account';
export {
  DEMO_ACCOUNTS,
  DEMO_PASSCODE,
  DEMO_PASSWORD,
  REFUSED_EMAILS,
  UNDELIVERABLE_EMAIL,
  WEAK_PASSWORD,
  type DemoAccount,
} from './demo-accounts';
export type { Alert, SavedSearch } from './saved-search';
export { seedAccounts } from './seed-accounts';
