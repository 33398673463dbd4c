import { GraphQLError } from 'graphql';

import type { Sandbox } from '../server';
import type { Account } from '../world/accounts';

export { sandboxState } from '../server';

export interface Context {
  /** Prefix for the addresses of pictures and pages in answers. */
  origin: string;
  sandbox: Sandbox;
  /** Who is signed in. */
  account: Account | null;
}

export interface SessionContext extends Context {
  /** How much of a record to leave out, if anything. */
  scantness?: 'sparse' | 'bare';
  /** Hands the caller a new session with the answer. */
  signIn(account: Account): void;
  signOut(): void;
}

/** The arguments of a field that takes one `input`. */
export interface Input<Value> {
  input: Value;
}

/** Each resolver declares its own parent and arguments; the schema has checked the latter by then. */
type Resolver = (parent: never, args: never, context: SessionContext) => unknown;

/** Resolvers by type and field. A member of a union says what it is in `__typename`. */
export type Resolvers = Record<string, Record<string, Resolver>>;

export function apiError(code: string, message: string): GraphQLError {
  return new GraphQLError(message, { extensions: { code } });
}

export function requireAccount({ account }: Context): Account {
  if (!account) throw apiError('UNAUTHENTICATED', 'Sign in first.');
  return account;
}
