import { notify, notifyFailure } from '@/design-system/toast';
import { reportRefusal } from '@/services/network';
import { logger } from '@/utils/logger';

/** Once for each failure, however many hands it passes through. */
export function reportFailure(error: unknown): void {
  if (!reportRefusal(error)) logger.captureException(error);
}

/** Reports why something was not saved, and raises a toast, with the given words or the common ones. */
export function tellFailure(error: unknown, heading?: string): void {
  reportFailure(error);
  if (heading) notify({ type: 'error', heading });
  else notifyFailure();
}
