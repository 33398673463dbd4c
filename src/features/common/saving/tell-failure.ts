import { notifyFailure } from '@/design-system/toast';
import { reportRefusal } from '@/services/network';
import { logger } from '@/utils/logger';

/** Reports a failure once, also if several callers pass it on. */
export function reportFailure(error: unknown): void {
  if (!reportRefusal(error)) logger.captureException(error);
}

/** Reports why something was not saved, and raises a toast. */
export function tellFailure(error: unknown): void {
  reportFailure(error);
  notifyFailure();
}
