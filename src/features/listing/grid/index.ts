export { GridListing } from './grid-listing';
export { useColumnCount } from './use-column-count';
export { useKeptPlace, useReadPlace, type ReadPlace } from './use-kept-place';
