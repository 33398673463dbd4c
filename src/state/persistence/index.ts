export * from './checks';
export * from './stored-slice';
