export * from './filters-data';
export * from './filters-options';
export * from './flat-filters';
export * from './list-tables';
export * from './option-tables';
export type * from './types';
