import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useState, type ComponentProps, type ComponentType } from 'react';

import type { RouteName } from '@/navigation';

import { isRouteAvailable } from './gated-routes';

export type RouteEntry = {
  /** Requires the screen when it is first opened. A route without one shows the placeholder. */
  getComponent?: () => ComponentType;
  options?:
    | NativeStackNavigationOptions
    | ((props: { route: RouteProp<ParamListBase> }) => NativeStackNavigationOptions);
};

export type RouteTable<Params> = Record<keyof Params, RouteEntry>;

export const getPlaceholder = (): ComponentType => require('@/screens/placeholder').PlaceholderScreen;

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
  routes: Record<string, RouteEntry>;
  initialRouteName: RouteName;
  screenOptions: NativeStackNavigationOptions;
};

/** A native stack over a table of routes. Which flag-gated routes exist is settled when it mounts. */
export function RouteStack({ routes, initialRouteName, screenOptions }: RouteStackProps) {
  const [screens] = useState(() =>
    Object.entries(routes)
      .filter(([name]) => isRouteAvailable(name))
      .map(([name, { getComponent = getPlaceholder, options }]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} options={options} />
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
