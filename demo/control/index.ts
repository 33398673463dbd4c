export { controlRoutes } from './control-routes';
export { serviceRoutes } from './service-routes';
