import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';

import { TimeoutError } from '@/utils/async';
import { isRecord } from '@/utils/json';

import { RefusedError } from './refusals';

/** The request never reached the server, or the connection broke before it answered. */
export class OfflineError extends Error {
  override name = 'OfflineError';

  constructor(cause: unknown) {
    super('Network request failed', { cause });
  }
}

/** The operation ran past its time limit and its request was aborted. */
export class OperationTimeoutError extends TimeoutError {
  override name = 'AbortError';
}

/** The user who asked for a change is not signed in, or no longer. The next user must not hear of it. */
export class SessionOverError extends Error {
  override name = 'SessionOverError';

  /** What the server has answered all the same. */
  constructor(readonly data?: unknown) {
    super('A change needs the user who asked for it');
  }
}

type ErrorKind = 'offline' | 'timeout' | 'refused' | 'not-found' | 'server';

const REFUSAL_CODES = ['BAD_REQUEST', 'BAD_USER_INPUT', 'FORBIDDEN', 'UNAUTHENTICATED', 'UNAUTHORIZED'];

function kindOfStatus(status: number): ErrorKind {
  if (status === 404) return 'not-found';
  if (status === 408) return 'timeout';
  return status >= 400 && status < 500 ? 'refused' : 'server';
}

function kindOfGraphQLErrors(errors: readonly GraphQLFormattedError[]): ErrorKind {
  const codes = errors.map(({ extensions }) => String(extensions?.code));
  if (codes.some((code) => code.endsWith('NOT_FOUND'))) return 'not-found';
  if (errors.some(({ message }) => message === 'Not Found')) return 'not-found';
  return codes.some((code) => REFUSAL_CODES.includes(code)) ? 'refused' : 'server';
}

/** Why a request failed. What cannot be told apart counts as the server's fault. */
export function getErrorKind(error: unknown): ErrorKind {
  if (error instanceof OfflineError) return 'offline';
  if (error instanceof TimeoutError) return 'timeout';
  if (error instanceof RefusedError) return 'refused';
  if (ServerError.is(error)) return kindOfStatus(error.statusCode);
  if (CombinedGraphQLErrors.is(error)) return kindOfGraphQLErrors(error.errors);
  return 'server';
}

/** Codes of failures that say something of the record itself. */
const FINDINGS = ['EXPIRED', 'NOT_FOUND'];

/** Whether the API gives a failure in the place of a record. */
export const isFailure = (answer: unknown) =>
  isRecord(answer) &&
  /(Error|Fail)$/.test(String(answer.__typename)) &&
  !FINDINGS.includes(String(answer.errorCode));
