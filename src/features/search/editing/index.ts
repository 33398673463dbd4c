export { changeSearch } from './change-search';
export { handToFilters, loadSearchForEditing, openFilters } from './edit-search';
export { getSearch } from './get-search';
export { toIdealFeatures } from './to-ideal-features';
