export { adRoutes } from './ad-routes';
export { advertiserPage } from './advertiser-page';
