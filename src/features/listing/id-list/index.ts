export { changeIds, createIdList } from './id-list';
export { useFreshIdLists } from './use-fresh-id-lists';
