import { CombinedGraphQLErrors } from '@apollo/client';

import { notify, notifyFailure } from '@/design-system/toast';
import { getErrorKind, RefusedError } from '@/services/network';
import { logger } from '@/utils/logger';

/** A refusal is an answer, and no fault for crash reporting. */
export function reportFailure(error: unknown): void {
  if (error instanceof RefusedError) logger.error(error.message);
  // The server's own words may quote what the user typed.
  else if (CombinedGraphQLErrors.is(error)) logger.error('The API failed', { kind: getErrorKind(error) });
  else logger.captureException(error);
}

/** Reports why something was not saved, and raises a toast, with the given words or the common ones. */
export function tellFailure(error: unknown, heading?: string): void {
  reportFailure(error);
  if (heading) notify({ type: 'error', heading });
  else notifyFailure();
}
