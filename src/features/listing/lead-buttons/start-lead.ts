import { rememberWhereabouts } from '@/features/common/whereabouts';
import { logger } from '@/utils/logger';

/** Whether this still is what the user waits for. */
export type IsWanted = () => boolean;

let newest: { subject: string; isStillThere: () => boolean } | undefined;

/**
 * Runs what a press on "Call" or "Email" does, which can take seconds. `isWanted` turns false once the user asks for
 * something else, or goes on to another home or search. Another press for the same `subject` is ignored.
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
