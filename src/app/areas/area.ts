import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import type { SheetTable } from '@/design-system/sheet';
import type {
  HousePricesStackParams,
  RootStackParams,
  RouteName,
  RouteParams,
  ScreenProps,
  SearchStackParams,
  TabName,
  TabParams,
} from '@/navigation';
import type { FeatureFlag } from '@/services/flags';

import type { Field } from './address-fields';

/** Marks a route that is given loaded records, callbacks, personal data or content that an address must not choose. */
export const IN_MEMORY = 'in-memory';

type Component<Props> = (props: Props) => ReactNode | Promise<ReactNode>;

type Options = NativeStackNavigationOptions;

/** A row as the navigators read it, whichever route it belongs to. */
export type RouteRow = {
  /** Requires the screen when it is first opened. */
  screen: () => Component<never>;
  options?: Options | ((props: { route: RouteProp<ParamListBase> }) => Options);
  /** The parameters that stand in the browser's address. */
  address?: typeof IN_MEMORY | Record<string, Field<unknown>>;
  /** The experiment without which the route does not exist. */
  flag?: FeatureFlag;
  /** The screen that an experiment shows in place of the usual one. */
  variant?: { flag: FeatureFlag; screen: () => Component<never> };
  /** What lies below a route of the root stack that is opened by its address. Default: the Search tab. */
  tab?: TabName;
};

type Address<Params> = typeof IN_MEMORY | { [Key in keyof Params]: Field<Params[Key]> };

/** A route that needs parameters has to say how an address gives them. */
type Row<Name extends RouteName> = Omit<RouteRow, 'screen' | 'variant' | 'address'> & {
  screen: () => Component<ScreenProps<Name>>;
  variant?: { flag: FeatureFlag; screen: () => Component<ScreenProps<Name>> };
} & (undefined extends RouteParams[Name]
    ? { address?: Address<NonNullable<RouteParams[Name]>> }
    : { address: Address<RouteParams[Name]> });

export type RouteTable<Params> = { [Name in keyof Params & RouteName]: Row<Name> };

/** What an area adds to each navigator, and to the one bottom sheet. */
export type Area = {
  root?: Partial<RouteTable<RootStackParams>>;
  tabs?: Partial<RouteTable<TabParams>>;
  searchStack?: Partial<RouteTable<SearchStackParams>>;
  pricesStack?: Partial<RouteTable<HousePricesStackParams>>;
  sheets?: Partial<SheetTable>;
};

export const withBack = (title?: string): Options => ({ title, headerBackVisible: true });
export const NO_HEADER: Options = { headerShown: false };
