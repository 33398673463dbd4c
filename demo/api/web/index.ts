export { geocodeRoutes } from './geocode-routes';
export { healthRoute } from './health-route';
export { linkRoutes } from './link-routes';
export { pictureRoutes } from './picture-routes';
export { pushTokenRoutes } from './push-token-routes';
