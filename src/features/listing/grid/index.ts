export { GridListing } from './grid-listing';
export { groupIntoRows, type GridRow } from './group-into-rows';
export { useColumnCount } from './use-column-count';
