export { buildFilterComponents, type EditableFilterName } from './build-filter-components';
export * from './buying-schemes';
export * from './controls';
export * from './dropdowns';
export { hasFiltersOf } from './has-filters-of';
export * from './rows';
export { SECTION_FILTERS, selectSectionFilters } from './select-section-filters';
export * from './smart-tags';
