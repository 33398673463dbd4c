import { rememberWhereabouts } from '@/features/common/whereabouts';
import { navigationRef } from '@/navigation';
import { logger } from '@/utils/logger';

export type ContactKind = 'call' | 'email';

/** Whether this still is what the user waits for. */
export type IsWanted = () => boolean;

let newest: { subject: string; isStillThere: () => boolean } | undefined;

/**
 * Runs what a press on "Call" or "Email" does, which can take seconds. `isWanted` turns false once the user asks for
 * something else or comes to another home's page. "Email", which opens a screen, is also dropped wherever else they go.
 * A second press is ignored.
 */
export async function startLead(
  kind: ContactKind,
  listingId: string,
  prepare: (isWanted: IsWanted) => Promise<void>,
) {
  const subject = `${kind} ${listingId}`;
  if (newest?.subject === subject && newest.isStillThere()) return;
  const lead = { subject, isStillThere: rememberWhereabouts() };
  newest = lead;
  const stopWatching = navigationRef.addListener('state', () => {
    const params = navigationRef.getCurrentRoute()?.params;
    const isAtAnotherHome = params && 'listingId' in params && params.listingId !== listingId;
    if (isAtAnotherHome && newest === lead) newest = undefined;
  });
  try {
    await prepare(() => newest === lead && (kind === 'call' || lead.isStillThere()));
  } catch (error) {
    logger.captureException(error);
  } finally {
    stopWatching();
    if (newest === lead) newest = undefined;
  }
}
