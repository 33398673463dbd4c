import { messagingClient, type PushPayload, type UrlHandler } from '@/platform/vendors/messaging';
import { logger } from '@/utils/logger';

let queuedUrl: string | null = null;
let phaseOne: Promise<void> | undefined;
let openUrl: UrlHandler;

/** Keeps the latest link until there is a navigation to open it in. */
function queueIterableUrl(url: string): boolean {
  queuedUrl = url;
  return true;
}

export function drainQueuedIterableUrl(): string | null {
  const url = queuedUrl;
  queuedUrl = null;
  return url;
}

async function initialize(urlHandler: UrlHandler, logLine: string): Promise<void> {
  try {
    await messagingClient.initialize({ autoPushRegistration: true, urlHandler });
    if (messagingClient.isInitialized()) logger.info(logLine);
  } catch (error) {
    logger.captureException(error, { step: 'marketing messaging' });
  }
}

/** Phase one, before navigation exists: links that the client delivers are only queued. Never rejects. */
export function initializeIterableEarly(): Promise<void> {
  openUrl = queueIterableUrl;
  phaseOne = initialize((...link) => openUrl(...link), 'Iterable SDK initialized early (Phase 1)');
  return phaseOne;
}

/** Phase two: from this call on the client's links go to the handler. Never rejects. */
export async function completeIterableSetup(urlHandler: UrlHandler): Promise<void> {
  openUrl = urlHandler;
  // Start-up may have stopped waiting for phase one, which must not be the one to finish last.
  await phaseOne;
  await initialize(urlHandler, 'Iterable SDK setup completed with URL handler (Phase 2)');
}

/** The payload of the marketing push that was opened last. */
export function getLastPushPayload(): Promise<PushPayload | null> {
  return messagingClient.getLastPushPayload();
}

/** Tells the client the user's e-mail address, or that no user is signed in. It remembers that between runs. */
export function setIterableUser(email?: string | null): void {
  if (!messagingClient.isInitialized()) {
    logger.warning('Iterable SDK not initialized, skipping setEmail');
    return;
  }
  try {
    messagingClient.setEmail(email ?? null);
  } catch (error) {
    logger.captureException(error);
  }
}
