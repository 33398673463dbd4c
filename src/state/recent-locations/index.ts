export * from './recent-locations-slice';
