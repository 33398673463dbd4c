export * from './choice-labels';
export * from './format-keywords';
export * from './range-labels';
export * from './search-summary';
export * from './stored-saved-search';
