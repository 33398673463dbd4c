export * from './addresses';
export * from './build';
export * from './constants';
export * from './enumerations';
export * from './error-messages';
export * from './partner-addresses';
export * from './search-constants';
export * from './service-settings';
