import { getSplashTimeLeft } from '@/features/common/arrival';
import type { RemoteMessage } from '@/services/push';
import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';

/** What the splash gives way to, unless something from outside has opened its own screen by then. */
export type FirstScreen = 'privacy' | 'onboarding' | 'home';

/** What the decision needs of the rest of the app. Functions that open something return whether they did. */
export type Launch = {
  /** Asks the server who the user is, and tells the services. */
  greetUser(): Promise<unknown>;
  isSignedIn(): boolean;
  hasNecessaryConsent(): boolean;
  isOnboarded(): boolean;
  /** Whether the user has gone on, or followed a link or push since the start. */
  isOvertaken(): boolean;
  /** Gives the link that the messaging client has handed over before. */
  finishMessaging(): Promise<string | null>;
  openMessagingLink(url: string): Promise<boolean>;
  /** The messaging client opens the link of its push itself, but not every push has one. */
  awaitMessagingPush(): Promise<boolean>;
  openAddress(): boolean;
  getLaunchingLink(): Promise<string | null>;
  openLink(url: string): Promise<boolean>;
  openDeferredLink(): Promise<boolean>;
  getLaunchingNotification(): Promise<RemoteMessage | null>;
  openPush(message: RemoteMessage): Promise<boolean>;
};

/** If the messaging client fails, the other ways in which a link or push launches the app still work. */
async function openMessagingLink(launch: Launch, url: string | null): Promise<boolean> {
  try {
    return url ? await launch.openMessagingLink(url) : await launch.awaitMessagingPush();
  } catch (error) {
    logger.error('There was an issue with completeIterableSetup', { userLoggedin: launch.isSignedIn() });
    logger.captureException(error);
    return false;
  }
}

async function openWhatLaunchedTheApp(launch: Launch, messagingUrl: string | null): Promise<boolean> {
  if (launch.isOvertaken()) return false;
  // On a first run the onboarding has more time for the deferred link. The question may be answered during the wait.
  const isFirstRun = !launch.hasNecessaryConsent();

  if (await openMessagingLink(launch, messagingUrl)) return true;
  if (launch.openAddress()) return true;

  const url = await launch.getLaunchingLink();
  if (url && (await launch.openLink(url))) return true;
  if (!isFirstRun && (await launch.openDeferredLink())) return true;

  const message = await launch.getLaunchingNotification();
  return message?.data ? launch.openPush(message) : false;
}

export async function decideFirstScreen(launch: Launch): Promise<FirstScreen> {
  await launch.greetUser();
  const opening = openWhatLaunchedTheApp(launch, await launch.finishMessaging());
  opening.catch(logger.captureException);
  // The consent question comes first. A link or push that is opening waits for its answer.
  if (!launch.hasNecessaryConsent()) return 'privacy';

  try {
    const hasOpened = await Promise.race([opening, delay(getSplashTimeLeft())]);
    return hasOpened || launch.isSignedIn() || launch.isOnboarded() ? 'home' : 'onboarding';
  } catch {
    return launch.isOnboarded() ? 'home' : 'onboarding';
  }
}
