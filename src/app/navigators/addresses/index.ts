export { getLaunchRoutes, linking } from './linking';
