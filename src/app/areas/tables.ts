import type { SheetTable } from '@/design-system/sheet';
import type {
  HousePricesStackParams,
  RootStackParams,
  SCREEN,
  SearchStackParams,
  TabParams,
} from '@/navigation';

import type { Area, RouteTable } from './area';
import { ACCOUNT_AREA } from './account/routes';
import { LEADS_AREA } from './leads/routes';
import { LISTING_AREA } from './listing/routes';
import { MORTGAGES_AREA } from './mortgages/routes';
import { MY_HOME_AREA } from './my-home/routes';
import { PRICES_AREA } from './prices/routes';
import { PRIVACY_AREA } from './privacy/routes';
import { SAVED_AREA } from './saved/routes';
import { SEARCH_AREA } from './search/routes';
import { SIGN_IN_AREA } from './sign-in/routes';
import { SYSTEM_AREA } from './system/routes';
import { VALUATION_AREA } from './valuation/routes';
import { WEB_AREA } from './web/routes';

const AREAS = [
  ACCOUNT_AREA,
  LEADS_AREA,
  LISTING_AREA,
  MORTGAGES_AREA,
  MY_HOME_AREA,
  PRICES_AREA,
  PRIVACY_AREA,
  SAVED_AREA,
  SEARCH_AREA,
  SIGN_IN_AREA,
  SYSTEM_AREA,
  VALUATION_AREA,
  WEB_AREA,
] as const;

type Gathered<Key extends keyof Area, Areas> = Areas extends readonly [infer First, ...infer Rest]
  ? (First extends Record<Key, infer Rows> ? Rows : unknown) & Gathered<Key, Rest>
  : unknown;

/** The rows of all areas in one table. Its type keeps their keys, so a route or sheet of no area does not compile. */
function gather<Key extends keyof Area>(key: Key): Gathered<Key, typeof AREAS> {
  return Object.assign({}, ...AREAS.map((area: Area) => area[key]));
}

type AppsOwn = (typeof SCREEN)['SPLASH' | 'TABS' | 'SEARCH_NAVIGATOR' | 'HOUSE_PRICES_NAVIGATOR'];

export const ROOT_ROUTES: RouteTable<Omit<RootStackParams, AppsOwn>> = gather('root');
export const TAB_ROUTES: RouteTable<Omit<TabParams, AppsOwn>> = gather('tabs');
export const SEARCH_ROUTES: RouteTable<SearchStackParams> = gather('searchStack');
export const PRICES_ROUTES: RouteTable<HousePricesStackParams> = gather('pricesStack');
export const SHEETS: SheetTable = gather('sheets');
