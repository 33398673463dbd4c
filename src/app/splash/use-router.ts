import { use, useEffect, useRef } from 'react';

import { coverWhileArriving } from '@/features/links/arrival';
import {
  inTabs,
  isInRootStack,
  navigateToHomeScreen,
  reset,
  SCREEN,
  useAppNavigation,
  type RootRoute,
} from '@/navigation';
import { useNetworkStatus, whenInternetReachable } from '@/platform/system/network-status';
import { logger } from '@/utils/logger';

import { LaunchRoutesContext } from '../launch-routes-context';
import { decideFirstScreen, type FirstScreen, type Launch } from './decide-first-screen';
import { launchServices } from './launch-services';
import { keepAskingForUser } from './launch-user';
import { openMessagingLink } from './open-messaging-link';

const HOME = inTabs(SCREEN.SEARCH_HOME);

let hasDecidedThisRun = false;
let stopAskingForUser: (() => void) | undefined;

/** Android can close the app's window and keep its code running. The next window is a new start. */
export function forgetFirstScreen(): void {
  hasDecidedThisRun = false;
  stopAskingForUser?.();
}

function toRoutes(screen: Exclude<FirstScreen, 'opened'>, launch: Launch): RootRoute[] {
  switch (screen) {
    case 'offline':
      // What the browser's address asked for waits below the notice.
      return [...(launch.getLaunchRoutes() ?? [HOME]), { name: SCREEN.NETWORK_ISSUE_SCREEN }];
    case 'privacy':
      return [{ name: SCREEN.PRIVACY }];
    case 'onboarding':
      return [{ name: SCREEN.MY_HOME_ONBOARDING }];
    case 'home':
      return [HOME];
    default:
      return screen;
  }
}

async function openFirstScreen(launch: Launch): Promise<void> {
  let isUserKnown = false;
  const screen = await decideFirstScreen({
    ...launch,
    handOffUser: (data) => {
      isUserKnown = true;
      return launch.handOffUser(data);
    },
  });
  // A link tapped in the meantime has replaced the splash, and its screen stays. Or it is still to come.
  if (screen !== 'opened' && isInRootStack(SCREEN.SPLASH)) {
    reset(...toRoutes(screen, launch));
    coverWhileArriving();
  }
  if (!isUserKnown) stopAskingForUser = keepAskingForUser();

  // Until messaging is set up, its links are only queued.
  if (screen === 'offline') await whenInternetReachable().then(openMessagingLink);
}

/** Leads away from the splash, as soon as it is known whether the internet can be reached. */
export function useRouter(): void {
  const navigation = useAppNavigation();
  const { isInternetReachable } = useNetworkStatus();
  const getLaunchRoutes = use(LaunchRoutesContext);
  const hasStarted = useRef(false);

  useEffect(() => {
    if (isInternetReachable === null || hasStarted.current) return;
    hasStarted.current = true;

    if (hasDecidedThisRun) {
      // Back here after a crash: deciding again would reopen the link that led to it.
      navigateToHomeScreen(navigation, 'reset');
    } else {
      hasDecidedThisRun = true;
      openFirstScreen({ ...launchServices, isInternetReachable, getLaunchRoutes }).catch(
        logger.captureException,
      );
    }
  }, [isInternetReachable, getLaunchRoutes, navigation]);
}
