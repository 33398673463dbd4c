import type { FetchUserWithListsQuery } from '@/graphql';
import type { RootRoute } from '@/navigation';
import type { RemoteMessage } from '@/services/push';
import { logger } from '@/utils/logger';

/** "opened" means that a link or a push has put up its own screen. */
export type FirstScreen = 'offline' | 'privacy' | 'onboarding' | 'home' | 'opened' | RootRoute[];

/** What the decision asks of the rest of the app. Whatever opens something answers whether it did. */
export type Launch = {
  isInternetReachable: boolean;
  /** Undefined when the query failed, which says nothing about who is signed in. */
  fetchUser(): Promise<FetchUserWithListsQuery | undefined>;
  handOffUser(data: FetchUserWithListsQuery): Promise<void>;
  openMessagingLink(): Promise<boolean>;
  hasNecessaryConsent(): boolean;
  getLaunchRoutes(): RootRoute[] | undefined;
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
  const url = await launch.getLaunchingLink();
  if (url && (await launch.openLink(url))) return true;
  if (await launch.openDeferredLink()) return true;

  const message = await launch.getLaunchingNotification();
  return message?.data ? launch.openPush(message, !isSignedOut) : false;
}

async function decide(launch: Launch): Promise<FirstScreen> {
  if (!launch.isInternetReachable) return 'offline';

  const data = await launch.fetchUser();
  const isSignedIn = data?.user?.loggedIn === true;
  const isSignedOut = data?.user?.loggedIn === false;
  if (data) await launch.handOffUser(data);

  if (await openMessagingLink(launch, isSignedIn)) return 'opened';
  if (!launch.hasNecessaryConsent()) return 'privacy';

  const launchRoutes = launch.getLaunchRoutes();
  if (launchRoutes) return launchRoutes;
  if (await openWhatLaunchedTheApp(launch, isSignedOut)) return 'opened';

  return isSignedIn || launch.isOnboarded() ? 'home' : 'onboarding';
}

export async function decideFirstScreen(launch: Launch): Promise<FirstScreen> {
  try {
    return await decide(launch);
  } catch (error) {
    logger.captureException(error);
    return launch.isOnboarded() ? 'home' : 'onboarding';
  }
}
