export { GridListing } from './grid-listing';
export { useColumnCount } from './use-column-count';
export { useKeptPlace, useKeptPlaceBelowNews, useReadPlace, type ReadPlace } from './use-kept-place';
