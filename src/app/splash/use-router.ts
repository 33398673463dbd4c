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
  navigationRef,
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

const FIRST_ROUTES: Record<FirstScreen, RootRoute> = {
  privacy: { name: SCREEN.PRIVACY },
  onboarding: { name: SCREEN.MY_HOME_ONBOARDING },
  home: inTabs(SCREEN.SEARCH_HOME),
};

let hasDecidedThisRun = false;

/** Android can close the app's window and keep its code running. The next window is a new start. */
export function forgetFirstScreen(): void {
  hasDecidedThisRun = false;
  dropArrival();
}

/** True after a reload on the consent question, which start-up asks by itself and must not ask twice. */
const asksForConsent = (routes: RootRoute[]) =>
  !getCookieConsent().necessary &&
  routes.some(({ name }) => name === SCREEN.PRIVACY || name === SCREEN.PRIVACY_SETTINGS);

/** The notice stands above the splash until there is a network, or the user closes it and goes on without one. */
async function waitForNetwork(): Promise<void> {
  let stopListening = () => {};
  const closing = new Promise<'closed'>((resolve) => {
    stopListening = navigationRef.addListener('state', () => {
      if (!isInRootStack(SCREEN.NETWORK_ISSUE_SCREEN)) resolve('closed');
    });
  });
  const end = await Promise.race([whenInternetReachable(), closing]);
  stopListening();
  if (end === 'closed') {
    dropArrival();
    leaveSplash();
  }
  startSplashTime();
}

/** @param launchRoutes What the browser's address asks for. */
async function openFirstScreen(launchRoutes: RootRoute[] | undefined): Promise<void> {
  const screen = await decideFirstScreen({
    ...launchServices,
    openAddress: () => {
      if (!launchRoutes) return false;
      if (!asksForConsent(launchRoutes)) startArrival().open(() => reset(...launchRoutes));
      return true;
    },
  });
  if (screen !== 'privacy') await whenSplashIsSettled();
  // Otherwise a link has replaced the splash, and its screen stays.
  if (!isInRootStack(SCREEN.SPLASH)) return;
  const unfinished = screen === 'home' ? getUnfinishedRoutes() : [];
  reset(FIRST_ROUTES[screen], ...unfinished);
  admitArrival();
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

    async function start() {
      const launchRoutes = getLaunchRoutes();
      if (!isInternetReachable) {
        navigation.navigate(SCREEN.NETWORK_ISSUE_SCREEN);
        await waitForNetwork();
      }
      await openFirstScreen(launchRoutes);
    }

    if (hasDecidedThisRun) {
      // Back here after a crash: deciding again would reopen the link that led to it.
      if (getCookieConsent().necessary) navigateToHomeScreen(navigation, 'reset');
      else navigation.replace(SCREEN.PRIVACY);
    } else {
      hasDecidedThisRun = true;
      start().catch(logger.captureException);
    }
  }, [isInternetReachable, getLaunchRoutes, navigation]);
}
