import { sendWaitingOptOuts } from '@/features/account/newsletter-consent';
import { SIGNOUT_SESSION } from '@/graphql';
import {
  forgetEndedSession,
  getEndedSessions,
  getErrorKind,
  send,
  type EndedSession,
} from '@/services/network';
import { deleteFCMToken, registerDevice } from '@/services/push';
import { initSessionStorage } from '@/storage';
import { logger } from '@/utils/logger';

/** A server that no longer knows the session has ended it too. */
const isUnknownSession = (error: unknown) => ['refused', 'not-found'].includes(getErrorKind(error));

/** Answers false when the server could not be asked. */
async function endOnServer({ credentials }: EndedSession): Promise<boolean> {
  try {
    await send(SIGNOUT_SESSION, {}, { context: { endedSession: credentials }, isOrdinary: isUnknownSession });
    logger.info('Signout mutation was successful');
    return true;
  } catch (error) {
    logger.warning('The server could not end a session', { kind: getErrorKind(error) });
    return isUnknownSession(error);
  }
}

async function settle(): Promise<void> {
  await initSessionStorage();
  await registerDevice();
  for (const session of getEndedSessions()) {
    // The token first, while the server still knows the session.
    await deleteFCMToken(session);
    if (await endOnServer(session)) forgetEndedSession(session);
  }
  await sendWaitingOptOuts();
}

let running: Promise<void> | undefined;
let hasMoreToTell = false;

/**
 * Brings the server in line with the phone: who gets alerts here, which sessions have ended, and who has opted out of
 * marketing. What cannot be said now is said at a later call; without news there are no requests. Never rejects.
 */
export function tellServer(): void {
  hasMoreToTell = true;
  running ??= (async () => {
    while (hasMoreToTell) {
      hasMoreToTell = false;
      await settle().catch(logger.captureException);
    }
    running = undefined;
  })();
}
