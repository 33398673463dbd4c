export { PageCounter } from './page-counter';
export { ZoomPager } from './zoom-pager';
