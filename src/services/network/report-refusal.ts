import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client';

import { logger, withholdFromReports } from '@/utils/logger';

import { getErrorKind } from './errors';
import { RefusedError } from './refusals';

const ANSWERS = [CombinedGraphQLErrors, ServerError, ServerParseError];

/**
 * Tells crash reporting that the server said no to an operation, and answers whether that is what has happened. The
 * server's own words may quote what the user typed, so neither this nor a later report of the same error holds them.
 */
export function reportRefusal(error: unknown, operation = 'request'): boolean {
  const isRefusal = error instanceof RefusedError || ANSWERS.some((answer) => answer.is(error));
  if (!isRefusal) return false;
  const wasReported = !withholdFromReports(error as Error);
  if (wasReported) return true;

  const kind = getErrorKind(error);
  const report = new Error(`The server did not carry out ${operation}: ${kind}`);
  // All of them come from this line, and reports are grouped by line and name.
  report.name = `Refused ${operation}`;
  logger.captureException(report, { operation, kind });
  return true;
}
