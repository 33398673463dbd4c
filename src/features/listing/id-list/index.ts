export { changeIds, createIdList } from './id-list';
