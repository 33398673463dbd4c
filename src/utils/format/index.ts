export * from './amounts';
export * from './numbers';
export * from './prices';
