export { ScrollRow } from './scroll-row';
