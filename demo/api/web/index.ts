export { deferredLinkRoute } from './deferred-link-route';
export { geocodeRoutes } from './geocode-routes';
export { healthRoute } from './health-route';
export { pictureRoutes } from './picture-routes';
export { pushTokenRoutes } from './push-token-routes';
