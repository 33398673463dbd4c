import { use, useEffect, useRef } from 'react';

import { getUnfinishedRoutes } from '@/features/account/unfinished-sign-in';
import {
  admitArrival,
  dropArrival,
  startArrival,
  startSplashTime,
  whenSplashIsSettled,
} from '@/features/common/arrival';
import {
  inTabs,
  isInRootStack,
  leaveSplash,
  navigateToHomeScreen,
  reset,
  SCREEN,
  useAppNavigation,
  type RootRoute,
} from '@/navigation';
import { useNetworkStatus, whenInternetReachable } from '@/platform/system/network-status';
import { getCookieConsent } from '@/services/cookie-consent';
import { logger } from '@/utils/logger';

import { LaunchRoutesContext } from '../launch-routes-context';
import { decideFirstScreen, type FirstScreen } from './decide-first-screen';
import { launchServices } from './launch-services';
import { keepAskingForUser } from './launch-user';
import { openMessagingLink } from './open-messaging-link';

type Start = {
  isInternetReachable: boolean;
  /** What the browser's address asks for. */
  launchRoutes: RootRoute[] | undefined;
};

const HOME = inTabs(SCREEN.SEARCH_HOME);

let hasDecidedThisRun = false;
let stopAskingForUser: (() => void) | undefined;

/** Android can close the app's window and keep its code running. The next window is a new start. */
export function forgetFirstScreen(): void {
  hasDecidedThisRun = false;
  stopAskingForUser?.();
  dropArrival();
}

/** After a reload on the question. Start-up asks it anyway, and it must not be asked again after the answer. */
const asksForConsent = (routes: RootRoute[]) =>
  !getCookieConsent().necessary &&
  routes.some(({ name }) => name === SCREEN.PRIVACY || name === SCREEN.PRIVACY_SETTINGS);

function toRoutes(screen: Exclude<FirstScreen, 'opened'>, { launchRoutes }: Start): RootRoute[] {
  switch (screen) {
    case 'offline':
      // What the browser's address asked for waits below the notice.
      return [...(launchRoutes ?? [HOME]), { name: SCREEN.NETWORK_ISSUE_SCREEN }];
    case 'privacy':
      return [{ name: SCREEN.PRIVACY }];
    case 'onboarding':
      return [{ name: SCREEN.MY_HOME_ONBOARDING }];
    case 'home':
      return [HOME, ...getUnfinishedRoutes()];
  }
}

async function openFirstScreen(start: Start): Promise<void> {
  const { isInternetReachable, launchRoutes } = start;
  let isUserKnown = false;
  const screen = await decideFirstScreen({
    ...launchServices,
    isInternetReachable,
    handOffUser: (data) => {
      isUserKnown = true;
      return launchServices.handOffUser(data);
    },
    openAddress: () => {
      if (!launchRoutes) return false;
      if (!asksForConsent(launchRoutes)) startArrival().open(() => reset(...launchRoutes));
      return true;
    },
  });
  if (screen === 'opened') {
    // What launched the app also counts as opened when a newer link has overtaken it, which may have no screen.
    void whenSplashIsSettled().then(leaveSplash);
  } else if (isInRootStack(SCREEN.SPLASH)) {
    // Otherwise a link tapped in the meantime has replaced the splash, and its screen stays.
    reset(...toRoutes(screen, start));
    admitArrival();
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

  useEffect(startSplashTime, []);

  useEffect(() => {
    if (isInternetReachable === null || hasStarted.current) return;
    hasStarted.current = true;

    if (hasDecidedThisRun) {
      // Back here after a crash: deciding again would reopen the link that led to it.
      if (getCookieConsent().necessary) navigateToHomeScreen(navigation, 'reset');
      else navigation.replace(SCREEN.PRIVACY);
    } else {
      hasDecidedThisRun = true;
      openFirstScreen({ isInternetReachable, launchRoutes: getLaunchRoutes() }).catch(
        logger.captureException,
      );
    }
  }, [isInternetReachable, getLaunchRoutes, navigation]);
}
