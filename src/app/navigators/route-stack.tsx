import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useState, type ComponentProps, type ComponentType } from 'react';

import type { RouteName } from '@/navigation';

import { isRouteAvailable, type RouteRow } from '../areas';

const getPlaceholder = () =>
  (require('@/screens/placeholder') as typeof import('@/screens/placeholder')).PlaceholderScreen;

/** The area's table has checked the screen against its route; the navigator takes any component. */
export const componentOf = ({ screen = getPlaceholder }: RouteRow) => screen as () => ComponentType;

/** Makes `navigate` return to a route that lies below, where the framework would open it a second time. */
const returnToOpenRoutes: StackProps['UNSTABLE_router'] = (router) => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});

const Stack = createNativeStackNavigator();
type StackProps = ComponentProps<typeof Stack.Navigator>;

type RouteStackProps = {
  routes: Record<string, RouteRow>;
  initialRouteName: RouteName;
  screenOptions: NativeStackNavigationOptions;
};

/** A native stack over a table of routes. Which flag-gated routes exist is settled when it mounts. */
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
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screens}
    </Stack.Navigator>
  );
}
