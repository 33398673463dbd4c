import { graphqlRoute } from './api/graphql-route';
import { listingRoutes } from './api/listings';
import { propertyAlertRoute } from './api/saved-searches';
import { geocodeRoutes, healthRoute, linkRoutes, pictureRoutes, pushTokenRoutes } from './api/web';
import { contentRoutes } from './content';
import { controlRoutes, serviceRoutes } from './control';
import { pageRoutes } from './pages';
import type { Route } from './server';

/** Every address of the demo's own. All other GET requests belong to the app. */
export const ROUTES: readonly Route[] = [
  graphqlRoute,
  healthRoute,
  ...linkRoutes,
  propertyAlertRoute,
  ...listingRoutes,
  ...pushTokenRoutes,
  ...geocodeRoutes,
  ...pictureRoutes,
  ...contentRoutes,
  ...serviceRoutes,
  ...controlRoutes,
  // Last, because it ends with a stand-in for every partner page that has none of its own.
  ...pageRoutes,
];
