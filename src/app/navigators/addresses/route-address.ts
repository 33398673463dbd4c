import { inTabs, isInTabs, SCREEN, TABS, type RootRoute, type TabName } from '@/navigation';

import {
  DEMO_ROUTES,
  IN_MEMORY,
  isRouteAvailable,
  PRICES_ROUTES,
  readFields,
  ROOT_ROUTES,
  SEARCH_ROUTES,
  TAB_ROUTES,
  writeFields,
  type Params,
  type RouteRow,
} from '../../areas';
import { readSearchAddress, writeSearchAddress } from './search-address';

export type Destination = { name: string; params?: object };

const ROWS = new Map<string, Omit<RouteRow, 'screen'>>(
  Object.entries({
    // Only the app itself decides to show these.
    [SCREEN.SPLASH]: { address: IN_MEMORY },
    [SCREEN.TABS]: { address: IN_MEMORY },
    [SCREEN.FORCE_UPDATE]: { address: IN_MEMORY },
    [SCREEN.SEARCH_NAVIGATOR]: {},
    [SCREEN.HOUSE_PRICES_NAVIGATOR]: {},
    ...ROOT_ROUTES,
    ...TAB_ROUTES,
    ...SEARCH_ROUTES,
    ...PRICES_ROUTES,
    ...DEMO_ROUTES,
  } as const),
);

/** The tab that lies below a route which is opened by its address. */
function homeTabOf(name: string): TabName {
  if (name in PRICES_ROUTES) return TABS.HOUSE_PRICES_NAVIGATOR;
  return Object.values(TABS).find((tab) => tab === name) ?? ROWS.get(name)?.tab ?? TABS.SEARCH_NAVIGATOR;
}

/** "Listing Details" lives at /listing-details. Two names differ in case only, so one has a path of its own. */
function pathOf(name: string) {
  if (name === SCREEN.CHANGE_PASSWORD) return '/reset-password';
  return `/${name
    .toLowerCase()
    .match(/[a-z]+/g)
    ?.join('-')}`;
}

export function addressOf(route: Destination): string {
  const searchAddress = writeSearchAddress(route);
  if (searchAddress !== undefined) return searchAddress;

  const path = pathOf(route.name);
  const fields = ROWS.get(route.name)?.address;
  const query = typeof fields === 'object' ? writeFields(fields, { ...route.params }) : '';
  return query ? `${path}?${query}` : path;
}

/** The screen of an address with its tab below it; the tab alone when the address cannot rebuild the screen. */
export function routesOf(address: string): RootRoute[] | undefined {
  // Resolved against a base, an address that begins with "//" would name a host.
  const url = new URL(address.replace(/^\/*/, 'http://app/'));
  const search = readSearchAddress(url);
  if (search) return withTabBelow(search);

  const path = url.pathname.replace(/\/$/, '');
  const found = [...ROWS].find(([name]) => pathOf(name) === path);
  if (!found) return undefined;

  const [name, row] = found;
  const fields = row.address ?? {};
  const params: Params | undefined = fields === IN_MEMORY ? undefined : readFields(fields, url.searchParams);
  if (params && isRouteAvailable(row)) return withTabBelow({ name, params });
  return withTabBelow({ name: homeTabOf(name) });
}

/** A screen with its tab below it. The parameters have been checked against the area's table. */
export function withTabBelow({ name, params }: Destination): RootRoute[] {
  if (isInTabs(name)) return [inTabs(name, params as never)];
  return [inTabs(homeTabOf(name)), { name, params } as RootRoute];
}
