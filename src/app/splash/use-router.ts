import { use, useEffect, useRef } from 'react';

import {
  homeRoute,
  isInRootStack,
  navigateToHomeScreen,
  reset,
  SCREEN,
  useAppNavigation,
  type ResetState,
} from '@/navigation';
import { useNetworkStatus, whenInternetReachable } from '@/platform/system/network-status';
import { logger } from '@/utils/logger';

import { LaunchStateContext } from '../launch-state-context';
import { decideFirstScreen, type FirstScreen, type Launch } from './decide-first-screen';
import { launchServices } from './launch-services';
import { keepAskingForUser } from './launch-user';
import { openMessagingLink } from './open-messaging-link';

let hasDecidedThisRun = false;
let stopAskingForUser: (() => void) | undefined;

/** Android can close the app's window and keep its code running. The next window is a new start. */
export function forgetFirstScreen(): void {
  hasDecidedThisRun = false;
  stopAskingForUser?.();
}

function toState(screen: Exclude<FirstScreen, 'opened'>, launch: Launch): ResetState {
  switch (screen) {
    case 'offline': {
      // What the browser's address asked for waits below the notice.
      const below = launch.getLaunchState()?.routes ?? [homeRoute()];
      return { index: below.length, routes: [...below, { name: SCREEN.NETWORK_ISSUE_SCREEN }] };
    }
    case 'privacy':
      return { index: 0, routes: [{ name: SCREEN.PRIVACY }] };
    case 'onboarding':
      return { index: 0, routes: [{ name: SCREEN.MY_HOME_ONBOARDING }] };
    case 'home':
      return { index: 0, routes: [homeRoute()] };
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
  // A link tapped in the meantime has replaced the splash, and its screen stays.
  if (screen !== 'opened' && isInRootStack(SCREEN.SPLASH)) reset(toState(screen, launch));
  if (!isUserKnown) stopAskingForUser = keepAskingForUser();

  // Until messaging is set up, its links are only queued.
  if (screen === 'offline') await whenInternetReachable().then(openMessagingLink);
}

/** Leads away from the splash, as soon as it is known whether the internet can be reached. */
export function useRouter(): void {
  const navigation = useAppNavigation();
  const { isInternetReachable } = useNetworkStatus();
  const getLaunchState = use(LaunchStateContext);
  const hasStarted = useRef(false);

  useEffect(() => {
    if (isInternetReachable === null || hasStarted.current) return;
    hasStarted.current = true;

    if (hasDecidedThisRun) {
      // Back here after a crash: deciding again would reopen the link that led to it.
      navigateToHomeScreen(navigation, 'reset');
    } else {
      hasDecidedThisRun = true;
      openFirstScreen({ ...launchServices, isInternetReachable, getLaunchState }).catch(
        logger.captureException,
      );
    }
  }, [isInternetReachable, getLaunchState, navigation]);
}
