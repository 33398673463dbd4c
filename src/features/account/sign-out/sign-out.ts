import { AuthenticationNetwork } from '@/config';
import { SIGNOUT_SESSION, USER, type FetchUserQuery } from '@/graphql';
import { clearPictureCache } from '@/platform/ui/picture';
import { clearUserCache, identifyUser } from '@/services/analytics';
import { clearSentryUser } from '@/services/crash-reporting';
import { fetchUser } from '@/services/current-user';
import { setIterableUser } from '@/services/messaging';
import {
  clearSession,
  client,
  REACTIVE_VARIABLE,
  removeSessionCookies,
  resetCache,
  send,
} from '@/services/network';
import { removePushToken } from '@/services/push';
import { GoogleSignin } from '@/services/sign-in';
import { reset as resetSeriousBuyer } from '@/state/serious-buyer';
import { store } from '@/state/store';
import { logger } from '@/utils/logger';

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

/** Where the server cannot be asked again, the screens would take the missing user for a failure. */
async function cacheSignedOutUser(): Promise<void> {
  // Joins the reset's own request: Apollo tells a watcher nothing of a write while that is on its way.
  await fetchUser().catch(() => undefined);
  if (!client.readQuery({ query: USER })) client.writeQuery({ query: USER, data: { user: NOBODY } });
}

function isGoogleUser(): boolean {
  const sources = client.readQuery({ query: USER, returnPartialData: true })?.user?.registrationSources;
  return sources?.includes(AuthenticationNetwork.GOOGLE) ?? false;
}

async function removeTraces(isFromGoogle: boolean): Promise<void> {
  const steps: (() => unknown)[] = [
    clearSession,
    removeSessionCookies,
    () => REACTIVE_VARIABLE.myHome(undefined),
    () => store.dispatch(resetSeriousBuyer()),
    clearPictureCache,
    () => isFromGoogle && GoogleSignin.hasPreviousSignIn() && GoogleSignin.signOut(),
    () => identifyUser({}),
    () => setIterableUser(),
    // Analytics would read the user from the cache again, were it cleared any earlier.
    () => resetCache(clearUserCache),
    clearSentryUser,
    cacheSignedOutUser,
  ];

  // A step that fails must not leave the later ones undone.
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      logger.captureException(error);
    }
  }
  logger.info('Logout successful');
}

async function endServerSession(): Promise<void> {
  try {
    await send(SIGNOUT_SESSION, {});
    logger.info('Signout mutation was successful');
  } catch (error) {
    logger.error('An unexpected error occurred during backend sign out mutation');
    logger.captureException(error);
  }
}

let running: Promise<void> | undefined;

export const isSigningOut = () => running !== undefined;

/** Whoever asks while a sign-out runs waits for that one: its own requests may report the session as over. */
function runOnce(work: () => Promise<void>): Promise<void> {
  running ??= work().finally(() => (running = undefined));
  return running;
}

/** Ends the session on the server, as far as that can be reached, and on the device. Never rejects. */
export function signOut(): Promise<void> {
  return runOnce(async () => {
    logger.info('Begin logout attempt');
    const isFromGoogle = isGoogleUser();
    // These two requests need the session.
    await removePushToken();
    await endServerSession();
    await removeTraces(isFromGoogle);
  });
}

/**
 * The device's half of signing out, for a session that the server has already ended. What belongs to the
 * device stays: consent, recent searches, contacted listings and remembered forms. Never rejects.
 */
export function forgetUser(): Promise<void> {
  return runOnce(() => removeTraces(isGoogleUser()));
}
