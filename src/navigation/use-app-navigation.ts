import { useNavigation, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { HousePricesStackParams, RootStackParams, RouteParams, SearchStackParams } from './params';
import type { RouteName } from './screen';

/**
 * Reaches the root stack, as every screen can; `openInTabs` leads to the rest. `navigate` returns to a
 * route that already lies in the stack; `push` always opens a further one.
 */
type AppNavigation = NativeStackNavigationProp<RootStackParams>;
type SearchNavigation = NativeStackNavigationProp<RootStackParams & SearchStackParams>;
type PricesNavigation = NativeStackNavigationProp<RootStackParams & HousePricesStackParams>;

type StackOf<Name> = Name extends keyof RootStackParams
  ? unknown
  : Name extends keyof SearchStackParams
    ? SearchStackParams
    : Name extends keyof HousePricesStackParams
      ? HousePricesStackParams
      : unknown;

type Reachable<Name extends RouteName> = RootStackParams & StackOf<Name> & Pick<RouteParams, Name>;

export type ScreenProps<Name extends RouteName> = {
  route: RouteProp<RouteParams, Name>;
  navigation: NativeStackNavigationProp<Reachable<Name>, Name>;
};

export const useAppNavigation = () => useNavigation<AppNavigation>();

/** For what is drawn inside the Search tab's own stack. */
export const useSearchNavigation = () => useNavigation<SearchNavigation>();

/** For what is drawn inside the Prices tab's own stack. */
export const usePricesNavigation = () => useNavigation<PricesNavigation>();
