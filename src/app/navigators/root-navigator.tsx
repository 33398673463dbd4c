import { screenOptions } from '@/design-system/header';
import { GlobalSheetProvider } from '@/design-system/sheet';
import { SCREEN, type ForceUpdateStackParams } from '@/navigation';

import { late } from '../late-code';
import { SHEETS } from '../sheets';
import { useMinimumVersionCheck } from '../use-minimum-version-check';
import { DEMO_ROUTES } from './demo-routes';
import { ROOT_ROUTES } from './root-routes';
import { RouteStack, type RouteTable } from './route-stack';

const SheetHost = late('SheetHost')();

const APP_ROUTES = { ...ROOT_ROUTES, ...DEMO_ROUTES };

const FORCE_UPDATE_ROUTES: RouteTable<ForceUpdateStackParams> = {
  [SCREEN.FORCE_UPDATE]: {
    getComponent: () => require('@/screens/system/force-update').ForceUpdateScreen,
    options: { headerShown: false },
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
  return <RouteStack routes={APP_ROUTES} initialRouteName={SCREEN.SPLASH} screenOptions={screenOptions} />;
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
