export { useActiveSearch, type ActiveSearch } from './use-active-search';
