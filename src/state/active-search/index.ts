export { useActiveSearch } from './use-active-search';
