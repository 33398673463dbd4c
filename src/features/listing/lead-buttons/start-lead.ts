import { rememberWhereabouts } from '@/features/common/whereabouts';
import { logger } from '@/utils/logger';

/** Whether this still is what the user waits for. */
export type IsWanted = () => boolean;

let newest: { subject: string; isStillThere: () => boolean } | undefined;

/**
 * For what a press on "Call" or "Email" does. Both are prepared for seconds, and meanwhile the user may ask for something
 * else, or go on to another home or search. Whoever only presses again, for the same `subject`, waits for the first.
 */
export async function startLead(subject: string, prepare: (isWanted: IsWanted) => Promise<void>) {
  if (newest?.subject === subject && newest.isStillThere()) return;
  const lead = { subject, isStillThere: rememberWhereabouts() };
  newest = lead;
  try {
    await prepare(() => newest === lead && lead.isStillThere());
  } catch (error) {
    logger.captureException(error);
  } finally {
    if (newest === lead) newest = undefined;
  }
}
