export { readFields, writeFields, type Params } from './address-fields';
export { IN_MEMORY, NO_HEADER, type RouteRow } from './area';
export { DesignMode } from './dev-tools/design-mode';
export { DEMO_ROUTES } from './dev-tools/routes';
export { isRouteAvailable } from './is-route-available';
export { PRICES_ROUTES, ROOT_ROUTES, SEARCH_ROUTES, SHEETS, TAB_ROUTES } from './tables';
