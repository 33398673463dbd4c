import { screenOptions } from '@/design-system/header';
import { GlobalSheetProvider } from '@/design-system/sheet';
import { SessionKeeper } from '@/features/account/sign-out';
import { useDeepLink } from '@/features/links/intake';
import { useFirebaseMessagingPushNotifications } from '@/features/links/pushes';
import { SCREEN } from '@/navigation';
import { useAmplitudeEngagement } from '@/services/session-replay';

import { DEMO_ROUTES, NO_HEADER, ROOT_ROUTES, SHEETS, type RouteRow } from '../areas';
import { late } from '../late-code';
import { SplashScreen } from '../splash';
import { useMinimumVersionCheck } from '../use-minimum-version-check';
import { RouteStack } from './route-stack';
import { TabNavigator } from './tab-navigator';

const SheetHost = late('SheetHost')();

const APP_ROUTES: Record<string, RouteRow> = {
  [SCREEN.SPLASH]: { screen: () => SplashScreen, options: NO_HEADER },
  [SCREEN.TABS]: {
    screen: () => TabNavigator,
    options: ({ route: { params } }) =>
      params && 'animationEnabled' in params && params.animationEnabled === false
        ? { ...NO_HEADER, animation: 'none' }
        : NO_HEADER,
  },
  ...ROOT_ROUTES,
  ...DEMO_ROUTES,
};

const FORCE_UPDATE_ROUTES: Record<string, RouteRow> = {
  [SCREEN.FORCE_UPDATE]: {
    screen: () =>
      (require('@/screens/system/force-update') as typeof import('@/screens/system/force-update'))
        .ForceUpdateScreen,
    options: NO_HEADER,
  },
};

export function RootNavigator() {
  const mustUpdate = useMinimumVersionCheck();
  return (
    <GlobalSheetProvider sheets={SHEETS} Host={SheetHost}>
      {mustUpdate ? <ForceUpdateNavigator /> : <AppNavigator />}
    </GlobalSheetProvider>
  );
}

function AppNavigator() {
  useDeepLink();
  useFirebaseMessagingPushNotifications();
  useAmplitudeEngagement();
  return (
    <>
      <SessionKeeper />
      <RouteStack routes={APP_ROUTES} initialRouteName={SCREEN.SPLASH} screenOptions={screenOptions} />
    </>
  );
}

function ForceUpdateNavigator() {
  return (
    <RouteStack
      routes={FORCE_UPDATE_ROUTES}
      initialRouteName={SCREEN.FORCE_UPDATE}
      screenOptions={screenOptions}
    />
  );
}
