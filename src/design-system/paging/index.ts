export { usePaging, type FurtherPages } from './use-paging';
