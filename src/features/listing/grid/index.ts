export { GridListing } from './grid-listing';
export { useColumnCount } from './use-column-count';
