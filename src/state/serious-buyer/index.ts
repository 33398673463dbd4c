export * from './answers';
export * from './serious-buyer-slice';
