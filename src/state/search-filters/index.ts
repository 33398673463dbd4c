export * from './filters-data';
export * from './filters-options';
export * from './flat-filters';
export * from './list-tables';
export * from './option-tables';
export { formatRent, STUDIO } from './range-tables';
export { toMonthlyRents } from './to-monthly-rents';
export { toSearchType } from './to-search-type';
export type * from './types';
