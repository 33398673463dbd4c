export { findAccountByEmail, findAccountById, normaliseEmail, registerAccount } from './account-register';
export { createSession, endSession, readSession } from './sessions';
