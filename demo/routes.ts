import { graphqlRoute } from './api/graphql-route';
import { deferredLinkRoute, geocodeRoutes, healthRoute, pictureRoutes, pushTokenRoutes } from './api/web';
import { contentRoutes } from './content';
import { controlRoutes, serviceRoutes } from './control';
import type { Route } from './server';

/** Every address of the demo's own. All other GET requests belong to the app. */
export const ROUTES: readonly Route[] = [
  graphqlRoute,
  healthRoute,
  deferredLinkRoute,
  ...pushTokenRoutes,
  ...geocodeRoutes,
  ...pictureRoutes,
  ...contentRoutes,
  ...serviceRoutes,
  ...controlRoutes,
];
