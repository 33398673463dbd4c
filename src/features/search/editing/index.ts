export { changeSearch } from './change-search';
export { EditedSearch } from './edited-search';
export { getSearch } from './get-search';
export { loadChanges, loadSearch } from './load-search';
export { openFilters } from './open-filters';
export { toIdealFeatures } from './to-ideal-features';
