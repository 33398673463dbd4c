export { loadSearchForEditing } from './load-search-for-editing';
export { toIdealFeatures } from './to-ideal-features';
