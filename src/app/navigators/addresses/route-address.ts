import { SCREEN, TABS, type ResetState } from '@/navigation';

import { DEMO_ROUTES } from '../demo-routes';
import { isRouteAvailable } from '../gated-routes';
import { HOUSE_PRICES_ROUTES } from '../house-prices-navigator';
import { SEARCH_ROUTES } from '../search-navigator';
import { readFields, writeFields, type Field, type Params } from './fields';
import { homeTabOf } from './home-tab';
import { IN_MEMORY, ROUTE_FIELDS } from './route-fields';
import { readSearchAddress, writeSearchAddress } from './search-address';

export type Destination = { name: string; params?: object };

const FIELDS: Partial<Record<string, Record<string, Field<unknown>> | typeof IN_MEMORY>> = ROUTE_FIELDS;

/** A listing's address on the web site, which is the one that gets shared. */
const SHARED_LISTING_PATH = /^\/(?:for-sale|to-rent|new-homes)\/details\/(\d{1,15})$/;

/** "Listing Details" lives at /listing-details. Two names differ in case only, so one has a path of its own. */
function pathOf(name: string) {
  if (name === SCREEN.CHANGE_PASSWORD) return '/reset-password';
  return `/${name
    .toLowerCase()
    .match(/[a-z]+/g)
    ?.join('-')}`;
}

export function addressOf(route: Destination): string {
  const fields = FIELDS[route.name];
  const query = typeof fields === 'object' ? writeFields(fields, { ...route.params }) : '';
  return writeSearchAddress(route) ?? pathOf(route.name) + (query && `?${query}`);
}

/** The screen of an address with its tab below it; the tab alone when the address cannot rebuild the screen. */
export function stateOf(address: string): ResetState | undefined {
  const url = new URL(address, 'http://app');
  const search = readSearchAddress(url);
  if (search) return stack(search);

  const path = url.pathname.replace(/\/$/, '');
  const listingId = SHARED_LISTING_PATH.exec(path)?.[1];
  if (listingId) return stack({ name: SCREEN.LISTING_DETAILS, params: { listingId } });

  const name = [...Object.values(SCREEN), ...Object.keys(DEMO_ROUTES)].find(
    (route) => pathOf(route) === path,
  );
  if (name === undefined) return undefined;

  const fields = FIELDS[name] ?? {};
  const params: Params | undefined = fields === IN_MEMORY ? undefined : readFields(fields, url.searchParams);
  return stack(params && isRouteAvailable(name) ? { name, params } : { name: homeTabOf(name) });
}

function stack(route: Destination): ResetState {
  const { name } = route;
  const tab = homeTabOf(name);
  const tabs = (selected: Destination & { state?: ResetState }) => ({
    name: SCREEN.TABS,
    state: { routes: [selected] },
  });

  if (name in SEARCH_ROUTES || name in HOUSE_PRICES_ROUTES) {
    const first = tab === TABS.SEARCH_NAVIGATOR ? SCREEN.SEARCH_HOME : SCREEN.HOUSE_PRICES_HOME;
    const routes = name === first ? [route] : [{ name: first }, route];
    return { routes: [tabs({ name: tab, state: { index: routes.length - 1, routes } })] };
  }
  return name === tab ? { routes: [tabs(route)] } : { index: 1, routes: [tabs({ name: tab }), route] };
}
