import { AuthenticationNetwork } from '@/config';
import { USER, type FetchUserQuery } from '@/graphql';
import { clearPictureCache } from '@/platform/ui/picture';
import { clearUserCache, forgetAnalyticsUser } from '@/services/analytics';
import { clearSentryUser } from '@/services/crash-reporting';
import { setIterableUser } from '@/services/messaging';
import { client, endSession, getSession, removeSessionCookies } from '@/services/network';
import { stopSessionReplay } from '@/services/session-replay';
import { GoogleSignin } from '@/services/sign-in';
import { userLeft } from '@/state/persistence';
import { startPersistence, store } from '@/state/store';
import { forgetUserValues, initEncryptedStorage, storage, StorageKeys, type SessionEnd } from '@/storage';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

const STEP_TIMEOUT_MS = 5000;

const NOBODY: FetchUserQuery['user'] = {
  __typename: 'User',
  loggedIn: false,
  registered: false,
  userId: null,
  userUuid: null,
  name: null,
  email: null,
  status: null,
  senderPropertyStatus: null,
  creationDate: null,
  registrationSources: null,
  nextBestAction: null,
  emailPreferences: null,
  hasOptedOutOfFirstParty: null,
};

/** Puts a signed-out user into the emptied cache, as the server may take long to answer, or not be reached. */
function startAfresh(): Promise<void> {
  return new Promise((resolve) => {
    const stopListening = client.onResetStore(async () => {
      stopListening();
      // Any earlier, analytics would read the user from the cache again.
      clearUserCache();
      client.writeQuery({ query: USER, data: { user: NOBODY } });
      resolve();
    });
    // `resetStore` fails every query that is on its way, and its screen would say so. One that has been reset says
    // nothing. As `resetStore` begins in a microtask, this is done in the one just before, or queries could start between.
    queueMicrotask(() => client.getObservableQueries('all').forEach((query) => query.reset()));
    // The open screens load again in their own time, and each shows its own failure.
    client.resetStore().catch(() => undefined);
  });
}

function forgetUser(end?: SessionEnd): void {
  forgetUserValues(end);
  store.dispatch(userLeft());
}

/** Under earlier versions a sign-out left things behind that the next user would take for their own. */
export async function forgetEarlierUsers(): Promise<void> {
  if (storage.getBoolean(StorageKeys.ARE_EARLIER_USERS_FORGOTTEN)) return;
  await initEncryptedStorage();
  // The store is restored before its user is forgotten, or that user would come back with it.
  await startPersistence();
  // While a user is signed in, this can wait: their own sign-out removes it all.
  if (!(await getSession())) forgetUser();
  storage.set(StorageKeys.ARE_EARLIER_USERS_FORGOTTEN, true);
}

type End = SessionEnd & {
  /** Whose session the server has ended. */
  interruptedUserId?: number;
};

let interruptedUserId: number | undefined;

/** Whose session the server has ended, until somebody signs out. What they have left open is nobody else's. */
export const getInterruptedUserId = () => interruptedUserId;

/** Done before anything is waited for: closing the app a moment later brings nothing back. */
function leaveNow(end: End): void {
  interruptedUserId = end.interruptedUserId;
  endSession();
  forgetUser(end);
  // `SessionKeeper` then empties the storage of the web pages.
  storage.set(StorageKeys.HOLDS_OLD_WEB_DATA, true);
}

/** A step that fails or hangs must not leave the later ones undone, nor hold up the next sign-out. */
async function tryStep(step: () => unknown): Promise<void> {
  try {
    await withTimeout(Promise.resolve(step()), STEP_TIMEOUT_MS);
  } catch (error) {
    logger.captureException(error);
  }
}

async function removeTraces(isFromGoogle: boolean): Promise<void> {
  // First, as a web page that is opened now would still be the old user's.
  await tryStep(removeSessionCookies);
  await tryStep(startAfresh);
  // All at once: a step that waited for the others could forget a user who has signed in meanwhile.
  const services = [
    async () => {
      if (isFromGoogle && GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
    },
    stopSessionReplay,
    forgetAnalyticsUser,
    () => setIterableUser(),
    clearSentryUser,
    clearPictureCache,
  ];
  await Promise.all(services.map(tryStep));
  logger.info('Logout successful');
}

let leaving = Promise.resolve();

/**
 * Ends the session on this phone at once; the server is told when it can be reached. What stays here of the
 * user is decided in the table of storage keys: a deleted account leaves nothing of its own. Never rejects.
 */
export function signOut(end: End = {}): Promise<void> {
  logger.info('Begin logout attempt');
  const { registrationSources } = client.readQuery({ query: USER, returnPartialData: true })?.user ?? {};
  // In doubt it counts as a Google account, or the phone would offer it to the next person.
  const isFromGoogle =
    registrationSources === undefined ||
    (registrationSources?.includes(AuthenticationNetwork.GOOGLE) ?? false);

  leaveNow(end);
  leaving = leaving.then(() => removeTraces(isFromGoogle));
  return leaving;
}
