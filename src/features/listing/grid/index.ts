export { GridListing } from './grid-listing';
export { groupIntoRows } from './group-into-rows';
export { useColumnCount } from './use-column-count';
