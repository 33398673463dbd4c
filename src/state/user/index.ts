export * from './user-slice';
