import { StackActions, type NavigationAction } from '@react-navigation/native';

import type { Destination } from './in-tabs';
import type { RouteName } from './screen';

type Opener<Name> = {
  isFocused(): boolean;
  dispatch(action: NavigationAction): void;
  getState(): { routeNames: Name[] };
};

/** Opens a screen from which Back returns to this one, even when that route also lies below. A double tap opens one. */
export function openAbove<Reachable extends RouteName, Name extends Reachable>(
  navigation: Opener<Reachable>,
  ...[name, params]: Destination<Name>
) {
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}
