import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useState, type ComponentType, type ReactNode } from 'react';

import type { RouteName } from '@/navigation';
import { ScreenFocus } from '@/platform/ui/screen-focus';
import { leadReaderToScreen } from '@/platform/ui/screen-reader';
import { isFlagOn } from '@/services/flags';

import { isRouteAvailable, type RouteRow } from '../areas';
import { withOurHabits } from './stack-router';

/** The area's table has checked the screen against its route; the navigator takes any component. */
export const componentOf = ({ screen, variant }: RouteRow) =>
  (variant && isFlagOn(variant.flag) ? variant.screen : screen) as () => ComponentType;

const screenLayout = ({ children }: { children: ReactNode }) => (
  <>
    <ScreenFocus isInStack />
    {children}
  </>
);

type Transition = { data?: { closing: boolean } };

const screenListeners = ({ navigation }: { navigation: { isFocused(): boolean } }) => ({
  transitionEnd({ data }: Transition) {
    if (data?.closing || !navigation.isFocused()) return;
    leadReaderToScreen();
  },
});

const Stack = createNativeStackNavigator();

type RouteStackProps = {
  routes: Record<string, RouteRow>;
  initialRouteName: RouteName;
  screenOptions: NativeStackNavigationOptions;
};

/** A native stack over a table of routes. What its experiments add or replace is settled when it mounts. */
export function RouteStack({ routes, initialRouteName, screenOptions }: RouteStackProps) {
  const [screens] = useState(() =>
    Object.entries(routes)
      .filter(([, row]) => isRouteAvailable(row))
      .map(([name, row]) => (
        <Stack.Screen key={name} name={name} getComponent={componentOf(row)} options={row.options} />
      )),
  );

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      screenLayout={screenLayout}
      screenListeners={screenListeners}
      UNSTABLE_router={withOurHabits}
    >
      {screens}
    </Stack.Navigator>
  );
}
