import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

import type { RouteParams } from './params';
import type { RouteName } from './screen';

/** `navigate` returns to a route that already lies in the stack; `push` always opens a further one. */
export type AppNavigation = NativeStackNavigationProp<RouteParams>;

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

export function useAppNavigation() {
  return useNavigation<AppNavigation>();
}
