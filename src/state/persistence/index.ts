export * from './checks';
export * from './persist-slice';
