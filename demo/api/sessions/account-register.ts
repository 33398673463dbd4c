import { randomInt } from 'node:crypto';

import { sandboxState, type Sandbox } from '../../server';
import { createAccount, seedAccounts, type Account } from '../../world/accounts';

const accountsIn = sandboxState(seedAccounts);

export const normaliseEmail = (email: string) => email.trim().toLowerCase();

export function findAccountById(sandbox: Sandbox, userId: number): Account | undefined {
  return accountsIn(sandbox).find((account) => account.userId === userId);
}

export function findAccountByEmail(sandbox: Sandbox, email: string): Account | undefined {
  return accountsIn(sandbox).find((account) => account.email === normaliseEmail(email));
}

export function registerAccount(sandbox: Sandbox, email: string, details: Partial<Account> = {}): Account {
  // Not a counter: after a restart, an old token must not lead into somebody else's new account.
  const userId = randomInt(10_000, 2 ** 31 - 1);
  const account = createAccount({ ...details, userId, email: normaliseEmail(email) });
  accountsIn(sandbox).push(account);
  return account;
}
