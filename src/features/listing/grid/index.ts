export { GridListing } from './grid-listing';
export { useColumnCount } from './use-column-count';
export {
  useKeptPosition,
  useKeptPositionBelowNews,
  useReadPosition,
  type ReadPosition,
} from './use-kept-position';
