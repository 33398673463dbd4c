export { escapeHtml } from './html';
export { pageRoute, type WebPage } from './page-frame';
export { pageRoutes } from './page-routes';
