export * from './numbers';
export * from './prices';
