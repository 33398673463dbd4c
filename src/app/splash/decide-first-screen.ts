import type { FetchUserWithListsQuery } from '@/graphql';
import type { RemoteMessage } from '@/services/push';
import { logger } from '@/utils/logger';

/** "opened" means that what launched the app has put up its own screen, or soon will. */
export type FirstScreen = 'offline' | 'privacy' | 'onboarding' | 'home' | 'opened';

/** What the decision asks of the rest of the app. Whatever opens something answers whether it did. */
export type Launch = {
  isInternetReachable: boolean;
  /** Undefined when the query failed, which says nothing about who is signed in. */
  fetchUser(): Promise<FetchUserWithListsQuery | undefined>;
  handOffUser(data: FetchUserWithListsQuery): Promise<void>;
  hasNecessaryConsent(): boolean;
  openMessagingLink(): Promise<boolean>;
  /** Whether the user has followed a link or push since the start. */
  isOvertaken(): boolean;
  openAddress(): boolean;
  getLaunchingLink(): Promise<string | null>;
  openLink(url: string): Promise<boolean>;
  openDeferredLink(): Promise<boolean>;
  getLaunchingNotification(): Promise<RemoteMessage | null>;
  openPush(message: RemoteMessage, isAuthenticated: boolean): Promise<boolean>;
  isOnboarded(): boolean;
};

async function openMessagingLink(launch: Launch, isSignedIn: boolean): Promise<boolean> {
  try {
    return await launch.openMessagingLink();
  } catch (error) {
    logger.error('There was an issue with completeIterableSetup', { userLoggedin: isSignedIn });
    logger.captureException(error);
    return false;
  }
}

async function openWhatLaunchedTheApp(launch: Launch, isSignedOut: boolean): Promise<boolean> {
  // On a first run the onboarding has more time for the deferred link. The question may be answered during the wait.
  const isFirstRun = !launch.hasNecessaryConsent();
  if (launch.isOvertaken()) return false;
  if (launch.openAddress()) return true;

  const url = await launch.getLaunchingLink();
  if (url && (await launch.openLink(url))) return true;
  if (!isFirstRun && (await launch.openDeferredLink())) return true;

  const message = await launch.getLaunchingNotification();
  return message?.data ? launch.openPush(message, !isSignedOut) : false;
}

async function decide(launch: Launch): Promise<FirstScreen> {
  if (!launch.isInternetReachable) return 'offline';

  const data = await launch.fetchUser();
  const isSignedIn = data?.user?.loggedIn === true;
  const isSignedOut = data?.user?.loggedIn === false;
  if (data) await launch.handOffUser(data);

  const isOpening =
    (await openMessagingLink(launch, isSignedIn)) || openWhatLaunchedTheApp(launch, isSignedOut);
  if (!launch.hasNecessaryConsent()) {
    // What opens waits for the answer, but the question waits for nothing.
    Promise.resolve(isOpening).catch(logger.captureException);
    return 'privacy';
  }
  if (await isOpening) return 'opened';

  return isSignedIn || launch.isOnboarded() ? 'home' : 'onboarding';
}

export async function decideFirstScreen(launch: Launch): Promise<FirstScreen> {
  try {
    return await decide(launch);
  } catch (error) {
    logger.captureException(error);
    if (!launch.hasNecessaryConsent()) return 'privacy';
    return launch.isOnboarded() ? 'home' : 'onboarding';
  }
}
