import type { NavigatorScreenParams } from '@react-navigation/native';

import type { RouteName, SCREEN } from '../screen';
import type { AccountParams } from './account';
import type { AuthenticationParams } from './authentication';
import type { HousePricesStackParams } from './house-prices';
import type { LeadParams } from './leads';
import type { ListingParams } from './listing';
import type { MortgageParams } from './mortgages';
import type { MyHomeParams, MyHomeRouteParams } from './my-home';
import type { SearchStackParams } from './search';
import type { ValuationParams } from './valuation';

export type TabParams = {
  [SCREEN.SEARCH_NAVIGATOR]: NavigatorScreenParams<SearchStackParams> | undefined;
  [SCREEN.SAVED]: undefined;
  [SCREEN.HOUSE_PRICES_NAVIGATOR]: NavigatorScreenParams<HousePricesStackParams> | undefined;
  [SCREEN.MY_HOME]: MyHomeRouteParams | undefined;
  [SCREEN.ACCOUNT]: undefined;
};

export type RootStackParams = AccountParams &
  AuthenticationParams &
  LeadParams &
  ListingParams &
  MortgageParams &
  ValuationParams &
  MyHomeParams & {
    [SCREEN.SPLASH]: undefined;
    [SCREEN.TABS]: (NavigatorScreenParams<TabParams> & { animationEnabled?: boolean }) | undefined;
    [SCREEN.NETWORK_ISSUE_SCREEN]: undefined;
    [SCREEN.WEB_VIEW]: {
      url: string;
      title: string;
      /** The screen that opened the page. */
      screenName?: RouteName;
      withCredentials?: boolean;
      /** The address to open again after signing in. */
      originalUrl?: string;
    };
  };

type ForceUpdateStackParams = { [SCREEN.FORCE_UPDATE]: undefined };

/** The parameters of every route, whichever navigator holds it. */
export type RouteParams = RootStackParams &
  TabParams &
  SearchStackParams &
  HousePricesStackParams &
  ForceUpdateStackParams;
