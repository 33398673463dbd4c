export { setPageTitle } from './set-page-title';
